import {dateTimeText} from '@/domain/booking/pickUpTime';
import {formatDateTime} from '@/languages/formatDateTime';
import {Strings} from '@/languages/strings';
import {showConfirm} from '@/utils/feedback/dialogs';
import {currentPickUpTime, type BookingRequest} from './bookingPurpose';

/** Shows the trip of an unfinished booking, which may be a day old, and asks whether to book it now. */
export function confirmFinishing(request: BookingRequest): Promise<boolean> {
  const {type, date} = currentPickUpTime(request, new Date());
  const stops = request.body.tasks.map(({task_type_id, pre_address, address}) => {
    const label = task_type_id === 1 ? Strings.STOP_PICK_UP : Strings.STOP_DROP_OFF;
    return `${label}: ${pre_address || address}`;
  });
  const time = type === 'now' || !date ? Strings.NOW : formatDateTime(dateTimeText(date));
  return showConfirm(Strings.STILL_WANT_BOOKING, [...stops, `${Strings.PICKUP_TIME}: ${time}`].join('\n'), {
    no: Strings.CANCEL,
    yes: Strings.CONFIRM,
  });
}
