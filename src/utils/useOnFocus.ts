import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

/** Runs each time the screen comes to the front, the first time included. */
export function useOnFocus(job: () => void) {
  const isFocused = useIsFocused();
  const run = useEffectEvent(job);
  useEffect(() => {
    if (isFocused) run();
  }, [isFocused]);
}
