import dayjs from 'dayjs';
import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import type {CartDetail, LaundryDetails, StoredDetails} from '@/domain/cart/records';
import {
  laundryDetails,
  laundryRequest,
  orderTimes,
  pickerDates,
  scheduleRequest,
  type Schedule,
  type TimeField,
} from '@/domain/cart/schedule';
import {isPaid} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {useCartAttempt} from '@/store/attempt';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showInfo} from '@/utils/feedback/messages';
import {createRequestTracker} from '@/utils/requestTracker';
import {changeOrderEntries, getOrderEntries, useOrderEntries, type OrderEntries} from './orderEntries';

/**
 * Which details a design asks for. `note`: a note for the vendor, sent at checkout if there is one. `all`: also a
 * gift flag and the laundry fields; the note then goes with every schedule update, and checkout always sends one.
 */
export type OrderDetailsKind = 'none' | 'note' | 'all';

/** Rejects unless the server confirms the update. */
async function updateSchedule(request: Parameters<typeof Actions.scheduledOrder>[0]) {
  const {status, message, error} = await Actions.scheduledOrder(request);
  if (status !== 'Success') throw new ApiError('refused', message || error || Strings.UNEXPECTED_ERROR);
}

/**
 * What the user enters about the order as a whole. The order's time is sent at once and the rest at checkout; a cart load
 * replaces only the time.
 */
export function useOrderDetails(kind: OrderDetailsKind, cart: CartDetail | null | undefined) {
  const isLaundry =
    useAppSelector(state => selectPreferences(state).business_type === 'laundry') && kind === 'all';
  const attempt = useCartAttempt();
  const [tracker] = useState(createRequestTracker);
  const [loaded, setLoaded] = useState<StoredDetails>({});
  const stored = cart ? loaded : {}; // the next cart has its own
  const {note: typedNote, laundry: enteredLaundry = {}, isGift = false} = useOrderEntries(cart);
  const [timePicker, setTimePicker] = useState<{field: TimeField} & ReturnType<typeof pickerDates>>();

  const storedNote = isLaundry ? '' : (stored.comment_for_vendor ?? '');
  const note = typedNote ?? storedNote;
  const laundry = laundryDetails(stored, enteredLaundry);
  /** The comment that goes with a schedule update. A laundry's special instruction is sent at checkout only. */
  const vendorComment = isLaundry ? (laundry.comment_for_vendor ?? '') : note;
  const times = orderTimes(stored, laundry);
  const schedule = times.scheduled_date_time.selected;

  // A paid order is placed with the details that were sent before the payment.
  const hasPaid = isPaid(attempt);

  function change(changes: OrderEntries) {
    if (hasPaid) showInfo(Strings.CART_LOCKED);
    else if (cart) changeOrderEntries(cart, changes);
  }

  return {
    /** Call it before a cart load. Returns a function that takes the response. */
    startLoad() {
      const isLatest = tracker.start();
      return (response: StoredDetails | null | undefined) => {
        if (isLatest()) setLoaded(response ?? {});
      };
    },

    /** Stores with a cart that has no time yet that it is for "now". */
    async startNow(next: CartDetail & StoredDetails) {
      const {note: typed, laundry: entered} = getOrderEntries(next);
      const comment = (isLaundry ? entered?.comment_for_vendor : typed) ?? next.comment_for_vendor ?? '';
      await updateSchedule(scheduleRequest(null, comment));
    },

    /** The schedule that the server has confirmed, which is the one the order will have. */
    schedule,
    async setSchedule(next: Schedule) {
      const request = scheduleRequest(next, kind === 'all' ? vendorComment : undefined);
      await updateSchedule(request);
      tracker.invalidate(); // a load in flight may have the old time
      setLoaded(current => ({
        ...current,
        schedule_type: request.task_type,
        scheduled_date_time: request.schedule_dt,
      }));
    },

    times,
    timePicker,
    /** Opens the picker of a time. Without one, closes it. */
    pickTime: (field?: TimeField) => setTimePicker(field && {field, ...pickerDates(times[field], dayjs())}),

    note,
    setNote: (text: string) => change({note: text}),
    isGift: hasPaid ? attempt?.request.fields?.is_gift === 1 : isGift,
    toggleGift: () => change({isGift: !isGift}),

    isLaundry,
    laundry,
    setLaundry: (field: keyof LaundryDetails, value: string) =>
      change({laundry: {...enteredLaundry, [field]: value}}),

    /** Stores the details with the cart. It has to succeed before a payment starts. */
    async send() {
      if (isLaundry) return updateSchedule(laundryRequest(laundry, note));
      // A note that was sent before a failed payment and then deleted has to be deleted on the server too.
      const isNeeded = kind === 'all' || (kind === 'note' && Boolean(note.trim() || storedNote));
      if (isNeeded) await updateSchedule(scheduleRequest(schedule, note));
    },
  };
}

export type OrderDetailsModel = ReturnType<typeof useOrderDetails>;
