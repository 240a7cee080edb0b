import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/failure';
import type {CartDetail} from '@/domain/cart/records';
import type {PlaceOrderRequest} from '@/domain/cart/requests';
import {
  dueFor,
  goodsOf,
  isEmptyCart,
  orderMadeOf,
  outlives,
  patience,
  type Attempt,
} from '@/domain/payment/attempt';
import {paidPayment} from '@/domain/payment/outcome';
import {paymentPath} from '@/domain/payment/path';
import {cartChargeQuery, cartPageQuery, type CartPayment} from '@/domain/payment/query';
import type {PaymentOption, PlacedOrder} from '@/domain/payment/records';
import {currentAttempt, keepAttempt} from '@/store/attempt';
import {selectServiceMode, selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {finalAddress} from '@/utils/finalAddress';

// How exactly one order comes of one payment. Plain code: it goes on when the screen that called it is gone.

export type Wish = {
  cart: CartDetail;
  option: PaymentOption;
  cardToken?: string;
  addressId: number;
  tip: number;
};

/** The order, or the page on which it is to be paid first. */
export type Outcome = {placed: PlacedOrder; message?: string} | {pageUrl: string; title: string};

export type CartNow = {cart: CartDetail | null; placed?: PlacedOrder};

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

type Reply<Data = unknown> = {status?: unknown; message?: string; error?: string; data: Data};

let last: Promise<unknown> = Promise.resolve();

/** One after the other: a cart that is read while its order is on the way would tell half the truth. */
function inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
  const mine = last.then(job, job);
  last = mine;
  return mine;
}

let ordering = false;

/**
 * Takes the cart a step further: from nothing to an open payment page or an order, from a payment to its order.
 * What was begun counts more than the wish. A second tap while the first one is still at work does nothing.
 */
export async function checkOut(wish?: Wish): Promise<Outcome | undefined> {
  if (ordering) return undefined;
  ordering = true;
  try {
    return await inTurn(() => proceed(wish));
  } finally {
    ordering = false;
  }
}

/** The cart as it is now, or the order that it has become while nobody heard of it. */
export const readCart = (): Promise<CartNow> => inTurn(settle);

/** No answer is not a no: only the cart tells what became of an order that left without one. */
async function settle(): Promise<CartNow> {
  for (;;) {
    const reply = await Actions.getCartDetail({type: selectServiceMode(AppStore.getState())});
    Actions.cartItemQty(reply);
    const cart = isEmptyCart(reply.data) ? null : reply.data;
    const attempt = currentAttempt();
    if (!attempt) return {cart};
    if (attempt.sentAt === undefined) {
      if (!outlives(attempt, cart)) await leavePaymentPage();
      return {cart};
    }
    const left = cart ? patience(attempt, Date.now()) : 0;
    if (left > 0) {
      await wait(Math.min(left, 1000));
      continue;
    }
    const placed = cart ? undefined : await findOrder(attempt);
    if (placed) return {cart, placed: accepted(placed)};
    keepAttempt(unsent(attempt));
    return {cart};
  }
}

/** What is left of an attempt whose order was not placed: the payment, if there was one. */
const unsent = ({sentAt, ...attempt}: Attempt): Attempt | undefined => (attempt.paid ? attempt : undefined);

async function findOrder(attempt: Attempt): Promise<PlacedOrder | undefined> {
  const {data} = await Actions.getOrderListing({limit: 10, page: 1, type: 'active'});
  const row = orderMadeOf(attempt, data?.data ?? []);
  return row && {id: row.order_id, order_number: row.order_number};
}

function accepted(order: PlacedOrder): PlacedOrder {
  keepAttempt(undefined);
  Actions.cartItemQty({});
  return order;
}

async function proceed(wish: Wish | undefined): Promise<Outcome | undefined> {
  if (currentAttempt()?.sentAt !== undefined) {
    const {placed} = await settle();
    if (placed) return {placed};
  }
  const open = currentAttempt();
  if (open?.paid) return send(open, () => Actions.placeOrder(orderBody(open)));
  if (open?.pageUrl) return {pageUrl: open.pageUrl, title: open.option.title};

  if (!wish) return undefined;
  const {cart, option, addressId, tip, cardToken} = wish;
  const attempt: Attempt = {
    cartId: cart.id,
    goods: goodsOf(cart),
    option,
    addressId,
    tip,
    due: dueFor(cart, tip),
  };
  const path = paymentPath(option);
  if (path === 'order') return send(attempt, () => Actions.placeOrder(orderBody(attempt)));

  const payment: CartPayment = {
    gateway: option.code.toLowerCase(),
    token: selectUser(AppStore.getState())?.auth_token ?? '',
    total: cart.total_payable_amount ?? 0,
    tip,
    addressId,
    optionId: option.id,
  };
  const ask = async (query: ReturnType<typeof cartPageQuery | typeof cartChargeQuery>) =>
    granted(await Actions.openPaymentWebUrl([payment.gateway], query));
  if (path === 'card') {
    return send(attempt, () => ask(cartChargeQuery(payment, cardToken ?? '')) as Promise<Reply<PlacedOrder>>);
  }
  const pageUrl = String((await ask(cartPageQuery(payment))).data);
  keepAttempt({...attempt, pageUrl});
  return {pageUrl, title: option.title};
}

/** Payments are good only with this very word and something to show for it. */
function granted(reply: Reply): Reply {
  if (reply.status === 'Success' && reply.data) return reply;
  throw new ApiError('refused', reply.message || reply.error || '');
}

const orderBody = ({addressId, option, tip, paid}: Attempt): PlaceOrderRequest => ({
  address_id: addressId,
  payment_option_id: option.id,
  ...(paid?.transactionId ? {transaction_id: paid.transactionId} : {}),
  ...(tip ? {tip} : {}),
});

async function send(attempt: Attempt, call: () => Promise<Reply<PlacedOrder>>): Promise<Outcome> {
  keepAttempt({...attempt, sentAt: Date.now()});
  try {
    const {data, message} = await call();
    return {placed: accepted(data), message};
  } catch (error) {
    if (error instanceof ApiError && error.kind === 'session') throw error; // the note waits for the next sign-in
    // An answer ends the waiting, but even a no does not prove that nothing was placed: phones send a call again by
    // themselves when its answer gets lost, and the second one finds an empty cart.
    const isAnswered = error instanceof ApiError && error.kind !== 'offline';
    if (isAnswered) keepAttempt({...attempt, sentAt: 0});
    const now = await settle().catch(() => undefined);
    if (now?.placed) return {placed: now.placed};
    throw error;
  }
}

/** A provider's page says that it is paid: from now on only the order is missing. True for the first report alone. */
export function paymentDone(transactionId: string): boolean {
  const attempt = currentAttempt();
  if (!attempt?.pageUrl || attempt.paid) return false;
  keepAttempt({...attempt, paid: {transactionId}});
  return true;
}

/**
 * Another method was chosen, or the price has changed: the page that waits for a payment is given up. But it may have
 * been paid without our hearing of it, and then it leads straight to its success.
 */
export async function leavePaymentPage() {
  const attempt = currentAttempt();
  if (!attempt?.pageUrl || attempt.paid) return;
  const end = await finalAddress(attempt.pageUrl);
  const paid = end === undefined ? undefined : paidPayment(end);
  keepAttempt(paid && {...attempt, paid});
}

/** The customer wants to pay a second time and has said so twice. */
export const forgetPayment = () => keepAttempt(undefined);
