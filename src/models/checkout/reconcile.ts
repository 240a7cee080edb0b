import {Actions} from '@/actions/actions';
import type {CartDetail} from '@/domain/cart/records';
import {
  isAsSeen,
  isEmptyCart,
  isUntouched,
  orderMadeOf,
  patience,
  type Purchase,
} from '@/domain/payment/attempt';
import type {PlacedOrder} from '@/domain/payment/records';
import {currentAttempt, saveAttempt} from '@/store/attempt';
import {selectServiceMode} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {rejectIfSessionChanged} from '@/models/requests/rejectIfSessionChanged';
import {leavePaymentPage} from './paymentPage';

export type ReconciledCart = {cart: CartDetail | null; placed?: PlacedOrder};

/** Reads the cart, and finds out by it what became of an attempt. Afterwards none is `sent` any more. */
export async function reconcile(): Promise<ReconciledCart> {
  let cart = await loadCart();
  const attempt = currentAttempt();
  if (attempt?.stage.is === 'paying' && !isAsSeen(attempt, cart)) await leavePaymentPage();
  if (attempt?.stage.is !== 'sent') return {cart};

  // No answer is not a no: only the cart tells what became of an order that left without one.
  const {sentAt, transactionId} = attempt.stage;
  const end = Date.now() + patience(attempt.option, sentAt, Date.now());
  while (cart && Date.now() < end) {
    await rejectIfSessionChanged(wait(Math.min(end - Date.now(), 1000)));
    cart = await loadCart();
  }
  const placed = isUntouched(attempt, cart) ? undefined : await rejectIfSessionChanged(findOrder(attempt));
  const isStillPaid = !placed && transactionId !== undefined;
  saveAttempt(isStillPaid ? {...attempt, stage: {is: 'paid', transactionId}} : undefined);
  return {cart, placed};
}

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

async function loadCart(): Promise<CartDetail | null> {
  const reply = await rejectIfSessionChanged(
    Actions.getCartDetail({type: selectServiceMode(AppStore.getState())}),
  );
  Actions.cartItemQty(reply);
  return isEmptyCart(reply.data) ? null : reply.data;
}

async function findOrder(purchase: Purchase): Promise<PlacedOrder | undefined> {
  // Whoever opens the app a day later has had that dinner, and a shop may have said no at once.
  const lists = (['active', 'past'] as const).map(type =>
    Actions.getOrderListing({limit: 10, page: 1, type}),
  );
  const rows = (await Promise.all(lists)).flatMap(({data}) => data?.data ?? []);
  const row = orderMadeOf(purchase, rows);
  return row && {id: row.order_id, order_number: row.order_number};
}
