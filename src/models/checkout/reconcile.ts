import {Actions} from '@/actions/actions';
import type {CartDetail} from '@/domain/cart/records';
import {
  hasSameItemsAndPrice,
  isEmptyCart,
  hasSameItems,
  findMatchingOrder,
  remainingProcessingMs,
  type Purchase,
} from '@/domain/payment/attempt';
import type {PlacedOrder} from '@/domain/payment/records';
import {fetchCart} from '@/models/cart/cartRequests';
import {rejectIfSessionChanged} from '@/models/requests/rejectIfSessionChanged';
import {clearAttempt, currentAttempt, saveAttempt} from '@/store/attempt';
import {selectServiceMode} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {abandonPaymentPage} from './paymentPage';

export type ReconciledCart = {cart: CartDetail | null; placed?: PlacedOrder};

/** Loads the cart and resolves the pending attempt against it. Afterwards no attempt is in the `sent` stage. */
export async function reconcile(): Promise<ReconciledCart> {
  let cart = await loadCart();
  const attempt = currentAttempt();
  if (attempt?.stage.is === 'paying' && !hasSameItemsAndPrice(attempt, cart)) await abandonPaymentPage();
  if (attempt?.stage.is !== 'sent') return {cart};

  // The order may have been placed although its response was lost. Reload the cart to find out.
  const {sentAt, transactionId} = attempt.stage;
  const deadline = Date.now() + remainingProcessingMs(attempt.option, sentAt, Date.now());
  while (cart && Date.now() < deadline) {
    await rejectIfSessionChanged(wait(Math.min(deadline - Date.now(), 1000)));
    cart = await loadCart();
  }
  const placed = hasSameItems(attempt, cart) ? undefined : await rejectIfSessionChanged(findOrder(attempt));
  const isStillPaid = !placed && transactionId !== undefined;
  if (isStillPaid) saveAttempt({...attempt, stage: {is: 'paid', transactionId}});
  else clearAttempt();
  return {cart, placed};
}

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

async function loadCart(): Promise<CartDetail | null> {
  const {data} = await fetchCart({type: selectServiceMode(AppStore.getState())});
  return isEmptyCart(data) ? null : data;
}

async function findOrder(purchase: Purchase): Promise<PlacedOrder | undefined> {
  // Past orders too: by now the order may have been delivered or rejected.
  const lists = (['active', 'past'] as const).map(type =>
    Actions.getOrderListing({limit: 10, page: 1, type}),
  );
  const rows = (await Promise.all(lists)).flatMap(({data}) => data?.data ?? []);
  const row = findMatchingOrder(purchase, rows);
  return row && {id: row.order_id, order_number: row.order_number};
}
