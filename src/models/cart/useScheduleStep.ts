import {useRef} from 'react';
import {Strings} from '@/languages/strings';
import {showToast} from '@/utils/feedback/messages';

/** Lets a `ScheduleStep` be finished only once every service has a day and a time. */
export function useScheduleStep(onFinish: () => void) {
  /** Whether each scheduled cart line has a day and a time. Empty until the lines have loaded. */
  const hasStart = useRef(new Map<number, boolean>());
  return {
    onStartChange: (lineId: number, isComplete: boolean) => void hasStart.current.set(lineId, isComplete),
    finish() {
      const lines = [...hasStart.current.values()];
      if (lines.length && lines.every(Boolean)) onFinish();
      else showToast(Strings.SELECTTIME);
    },
  };
}
