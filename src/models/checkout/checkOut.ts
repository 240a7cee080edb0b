import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/failure';
import type {CartDetail} from '@/domain/cart/records';
import {isAsSeen, purchaseOf, type Purchase} from '@/domain/payment/attempt';
import {paymentPath} from '@/domain/payment/path';
import {cartChargeQuery, cartPageQuery, type CartPayment} from '@/domain/payment/query';
import type {PaymentOption, PlacedOrder} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {currentAttempt, saveAttempt} from '@/store/attempt';
import {rejectIfSessionChanged, getAuthToken} from '@/models/requests/rejectIfSessionChanged';
import {reconcile, type ReconciledCart} from './reconcile';

// How exactly one order comes of one payment. Plain code: it goes on when the screen that called it is gone.

export type CheckoutInput = {
  cart: CartDetail;
  option: PaymentOption;
  cardToken?: string;
  addressId: number;
  tip: number;
};

/**
 * The order; or the page on which it is to be paid first; or the cart, when it is no longer the one that the customer
 * has seen: things were added on another phone, a price went up.
 */
export type Outcome =
  {placed: PlacedOrder; message?: string} | {pageUrl: string; title: string} | {changed: CartDetail | null};

let last: Promise<unknown> = Promise.resolve();

/** One after the other: a cart that is read while its order is on the way would tell half the truth. */
function enqueue<Result>(job: () => Promise<Result>): Promise<Result> {
  const mine = last.then(job, job);
  last = mine;
  return mine;
}

/** The cart as it is now, or the order that it has become while nobody heard of it. */
export const readCart = (): Promise<ReconciledCart> => enqueue(reconcile);

let ordering = false;

/**
 * Takes the cart a step further: from nothing to an open payment page or an order, from a payment to its order.
 * What was begun counts more than the wish. A second tap while the first one is still at work does nothing.
 */
export async function checkOut(wish?: CheckoutInput): Promise<Outcome | undefined> {
  if (ordering) return undefined;
  ordering = true;
  try {
    return await enqueue(() => proceed(wish));
  } finally {
    ordering = false;
  }
}

async function proceed(wish: CheckoutInput | undefined): Promise<Outcome | undefined> {
  // Where only the order is missing, the cart is not asked: the payment was for it as it was.
  const now = currentAttempt()?.stage.is === 'paid' ? undefined : await reconcile();
  if (now?.placed) return {placed: now.placed};
  const begun = currentAttempt();
  if (begun?.stage.is === 'paid') return placeOrder(begun, begun.stage.transactionId);
  if (begun?.stage.is === 'paying') return {pageUrl: begun.stage.pageUrl, title: begun.option.title};
  return wish && begin(wish, now?.cart ?? null);
}

async function begin({cart, cardToken, ...choices}: CheckoutInput, now: CartDetail | null): Promise<Outcome> {
  const purchase = purchaseOf(cart, choices);
  if (!isAsSeen(purchase, now)) return {changed: now};

  const {option, addressId, tip} = choices;
  const path = paymentPath(option);
  if (path === 'order') return placeOrder(purchase);

  const payment: CartPayment = {
    gateway: option.code.toLowerCase(),
    token: getAuthToken() ?? '',
    total: cart.total_payable_amount ?? 0,
    tip,
    addressId,
    optionId: option.id,
  };
  if (path === 'card') {
    if (!cardToken) throw new ApiError('refused', Strings.NOT_ADDED_CART_DETAIL_FOR_PAYMENT_METHOD);
    const charge = () => pay<PlacedOrder>(payment.gateway, cartChargeQuery(payment, cardToken));
    return send(purchase, undefined, charge);
  }
  const {data: pageUrl} = await rejectIfSessionChanged(pay<string>(payment.gateway, cartPageQuery(payment)));
  saveAttempt({...purchase, stage: {is: 'paying', pageUrl}});
  return {pageUrl, title: option.title};
}

type Reply<Data> = {data: Data; message?: string};

/** Payments are good only with this very word and something to show for it. */
async function pay<Data>(gateway: string, query: Record<string, string | number>): Promise<Reply<Data>> {
  const {status, data, message, error} = await Actions.openPaymentWebUrl([gateway], query);
  if (status === 'Success' && data) return {data: data as Data, message};
  throw new ApiError('refused', message || error || '');
}

const placeOrder = (purchase: Purchase, transactionId?: string) =>
  send(purchase, transactionId, () =>
    Actions.placeOrder({
      address_id: purchase.addressId,
      payment_option_id: purchase.option.id,
      ...(transactionId ? {transaction_id: transactionId} : {}),
      ...(purchase.tip ? {tip: purchase.tip} : {}),
    }),
  );

async function send(
  purchase: Purchase,
  transactionId: string | undefined,
  call: () => Promise<Reply<PlacedOrder>>,
): Promise<Outcome> {
  const note = (sentAt: number) => saveAttempt({...purchase, stage: {is: 'sent', sentAt, transactionId}});
  note(Date.now());
  try {
    const {data, message} = await rejectIfSessionChanged(call());
    saveAttempt(undefined);
    Actions.cartItemQty({});
    return {placed: data, message};
  } catch (error) {
    if (error instanceof ApiError && error.kind === 'session') throw error; // the note waits for the next sign-in
    // An answer ends the waiting, but even a no does not prove that nothing was placed: phones send a call again by
    // themselves when its answer gets lost, and the second one finds an empty cart.
    const isAnswered = error instanceof ApiError && error.kind !== 'offline';
    if (isAnswered) note(0);
    const now = await reconcile().catch(() => undefined);
    if (now?.placed) return {placed: now.placed};
    throw error;
  }
}
