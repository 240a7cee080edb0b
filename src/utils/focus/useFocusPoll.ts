import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {runWhileFocused} from './runWhileFocused';

type Options = {
  active?: boolean;
  /** Called on the first failure only, and not again until a poll has succeeded. */
  onError?: (error: unknown) => void;
};

/**
 * Polls while the screen is focused: immediately, then `intervalMs` after each response, so that slow
 * requests never overlap.
 */
export function useFocusPoll(
  callback: () => Promise<void>,
  intervalMs: number,
  {active = true, onError}: Options = {},
) {
  const navigation = useNavigation();
  const poll = useEffectEvent(callback);
  const reportError = useEffectEvent((error: unknown) => onError?.(error));
  useEffect(() => {
    if (!active) return;
    return runWhileFocused(navigation, () => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      let isRunning = true;
      let isFailing = false;
      const run = async () => {
        await poll().then(
          () => void (isFailing = false),
          (error: unknown) => {
            if (isRunning && !isFailing) reportError(error);
            isFailing = true;
          },
        );
        if (isRunning) timer = setTimeout(run, intervalMs);
      };
      void run();
      return () => {
        isRunning = false;
        clearTimeout(timer);
      };
    });
  }, [navigation, active, intervalMs]);
}
