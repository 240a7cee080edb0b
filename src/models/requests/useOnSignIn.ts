import {useEffect, useEffectEvent, useRef} from 'react';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

/**
 * Runs `callback` when the user signs in while the screen is open: a guest, or the same user after an expired session. For
 * anybody else the screen is replaced.
 */
export function useOnSignIn(callback: () => void) {
  const isSignedIn = useAppSelector(selectSignedIn);
  const wasSignedIn = useRef(isSignedIn);
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (isSignedIn && !wasSignedIn.current) run();
    wasSignedIn.current = isSignedIn;
  }, [isSignedIn]);
}
