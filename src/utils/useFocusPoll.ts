import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

/**
 * Asks again and again while the screen is in front: at once, then a while after the last answer, so that slow
 * answers never pile up.
 */
export function useFocusPoll(job: () => Promise<void>, everyMs: number, active = true) {
  const focused = useIsFocused() && active;
  const turn = useEffectEvent(job);
  useEffect(() => {
    if (!focused) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let live = true;
    const run = async () => {
      await turn().catch(() => undefined); // one lost poll is no news
      if (live) timer = setTimeout(run, everyMs);
    };
    void run();
    return () => {
      live = false;
      clearTimeout(timer);
    };
  }, [focused, everyMs]);
}
