import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import type {CartDetail, LaundryDetails} from '@/domain/cart/records';
import {
  isTimeMissing,
  laundryDetails,
  laundryRequest,
  scheduleOf,
  scheduleRequest,
} from '@/domain/cart/schedule';
import {isPaid} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {useCartAttempt} from '@/store/attempt';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showInfo} from '@/utils/feedback/messages';

/**
 * Which details a design asks for. `note`: a note for the vendor, sent at checkout if there is one. `all`: also a
 * gift flag and the laundry fields; the note then goes with every schedule update, and checkout always sends one.
 */
export type OrderDetailsKind = 'none' | 'note' | 'all';

/** Rejects unless the server confirms the update. */
export async function updateSchedule(request: Parameters<typeof Actions.scheduledOrder>[0]) {
  const {status, message, error} = await Actions.scheduledOrder(request);
  if (status !== 'Success') throw new ApiError('refused', message || error || Strings.UNEXPECTED_ERROR);
}

/** What the user enters about the order as a whole. It is sent at checkout; a cart load does not replace it. */
export function useOrderDetails(loaded: CartDetail | null | undefined, kind: OrderDetailsKind) {
  const isLaundry =
    useAppSelector(state => selectPreferences(state).business_type === 'laundry') && kind === 'all';
  const attempt = useCartAttempt();
  const [typedNote, setNote] = useState<string>();
  const [enteredLaundry, setEnteredLaundry] = useState<Partial<LaundryDetails>>({});
  const [isGift, setGift] = useState(false);

  const cart: Partial<CartDetail> = loaded ?? {};
  const storedNote = isLaundry ? '' : (cart.comment_for_vendor ?? '');
  const note = typedNote ?? storedNote;
  const laundry = laundryDetails(cart, enteredLaundry);

  // A paid order is placed with the details that were sent before the payment.
  const hasPaid = isPaid(attempt);
  const change = (update: () => void) => (hasPaid ? showInfo(Strings.CART_LOCKED) : update());

  return {
    note,
    /** The comment that goes with a schedule update. A laundry's special instruction is sent at checkout only. */
    vendorComment: isLaundry ? (laundry.comment_for_vendor ?? '') : note,
    setNote: (text: string) => change(() => setNote(text)),
    isGift: hasPaid ? attempt?.request.fields?.is_gift === 1 : isGift,
    toggleGift: () => change(() => setGift(!isGift)),

    isLaundry,
    laundry,
    setLaundry: (field: keyof LaundryDetails, value: string) =>
      change(() => setEnteredLaundry(entered => ({...entered, [field]: value}))),
    clear() {
      setNote(undefined);
      setGift(false);
      setEnteredLaundry({});
    },
    /** For an order that is back in the cart. Its other details are on the server. */
    restoreGift: setGift,
    isTimeMissing: isTimeMissing(cart, laundry),

    /** Stores the details with the cart. It has to succeed before a payment starts. */
    async send() {
      if (isLaundry) return updateSchedule(laundryRequest(laundry, note));
      // A note that was sent before a failed payment and then deleted has to be deleted on the server too.
      const isNeeded = kind === 'all' || (kind === 'note' && Boolean(note.trim() || storedNote));
      if (isNeeded) await updateSchedule(scheduleRequest(scheduleOf(cart), note));
    },
  };
}

export type OrderDetailsModel = ReturnType<typeof useOrderDetails>;
