import {useEffect, useEffectEvent, useRef} from 'react';
import {selectAuthToken} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

/**
 * Runs `callback` after a sign-in or sign-out, to discard the former user's data. A session can end beneath any screen,
 * and a guest can go back to that screen.
 */
export function useOnSessionChange(callback: () => void) {
  const token = useAppSelector(selectAuthToken);
  const previousToken = useRef(token);
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (previousToken.current !== token) run();
    previousToken.current = token;
  }, [token]);
}
