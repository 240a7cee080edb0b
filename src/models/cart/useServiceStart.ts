import {useRef, useState} from 'react';
import {Actions} from '@/actions/actions';
import {forThisSession} from '@/api/rejectIfSessionChanged';
import type {CartLine} from '@/domain/cart/records';
import {storedStart, withDay, type ServiceStart} from '@/domain/menu/serviceSlots';
import {Strings} from '@/languages/strings';
import {showApiError} from '@/models/requests/showApiError';
import {showToast} from '@/utils/feedback/messages';
import {trackUpdate} from './pendingUpdates';

/** The day and time of one cart line. Every complete choice is sent; a failure restores the last saved one. */
export function useServiceStart(line: CartLine) {
  const [start, setStart] = useState(() => storedStart(line.scheduled_date_time, new Date()));
  const saved = useRef(start);
  /** Requests run one after another, so that the server ends with the last choice. */
  const lastRequest = useRef(Promise.resolve());

  function choose(next: ServiceStart) {
    setStart(next);
    if (!next.day || !next.time) return;
    const body = {
      task_type: 'later',
      schedule_dt: `${next.day} ${next.time}`,
      cart_product_id: line.id,
    } as const;
    lastRequest.current = lastRequest.current
      .then(forThisSession(() => Actions.cartProductSchedule(body)))
      .then(
        () => void (saved.current = next),
        (error: unknown) => {
          const previous = saved.current;
          showApiError(error);
          setStart(current => (current === next ? {...previous, day: previous.day ?? next.day} : current));
        },
      );
    void trackUpdate(lastRequest.current);
  }

  return {
    start,
    chooseDay: (day: string) => choose(withDay(start, day, new Date())),
    chooseTime: (time: string) =>
      start.day ? choose({...start, time}) : showToast(Strings.PLEASE_SELECT_DATE_FIRST),
  };
}
