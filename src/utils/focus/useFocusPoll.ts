import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {runWhileFocused} from './runWhileFocused';

type Options = {
  active?: boolean;
  /** Told once when answers stop coming: that they still do not is no news. */
  onLost?: (error: unknown) => void;
};

/**
 * Asks again and again while the screen is in front: at once, then a while after the last answer, so that slow
 * answers never pile up.
 */
export function useFocusPoll(
  job: () => Promise<void>,
  everyMs: number,
  {active = true, onLost}: Options = {},
) {
  const navigation = useNavigation();
  const turn = useEffectEvent(job);
  const tell = useEffectEvent((error: unknown) => onLost?.(error));
  useEffect(() => {
    if (!active) return;
    return runWhileFocused(navigation, () => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      let live = true;
      let isLost = false;
      const run = async () => {
        await turn().then(
          () => void (isLost = false),
          (error: unknown) => {
            if (live && !isLost) tell(error);
            isLost = true;
          },
        );
        if (live) timer = setTimeout(run, everyMs);
      };
      void run();
      return () => {
        live = false;
        clearTimeout(timer);
      };
    });
  }, [navigation, active, everyMs]);
}
