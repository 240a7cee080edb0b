import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/failure';
import type {CartDetail} from '@/domain/cart/records';
import type {PlaceOrderRequest} from '@/domain/cart/requests';
import {
  dueFor,
  goodsOf,
  isAsSeen,
  isEmptyCart,
  isUntouched,
  linesOf,
  orderMadeOf,
  patience,
  type Attempt,
} from '@/domain/payment/attempt';
import {paidPayment} from '@/domain/payment/outcome';
import {paymentPath} from '@/domain/payment/path';
import {cartChargeQuery, cartPageQuery, type CartPayment} from '@/domain/payment/query';
import type {PaymentOption, PlacedOrder} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {currentAttempt, keepAttempt} from '@/store/attempt';
import {selectServiceMode, selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {ask} from '@/utils/dialogs';
import {finalAddress} from '@/utils/finalAddress';

// How exactly one order comes of one payment. Plain code: it goes on when the screen that called it is gone.

export type Wish = {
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

export type CartNow = {cart: CartDetail | null; placed?: PlacedOrder};

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

type Reply<Data = unknown> = {status?: unknown; message?: string; error?: string; data: Data};

const tokenNow = () => selectUser(AppStore.getState())?.auth_token;

/**
 * An answer counts only for the user who asked. When somebody else has come meanwhile, what was noted waits for the
 * first one's next sign-in.
 */
async function forAsker<Answer>(call: Promise<Answer>): Promise<Answer> {
  const token = tokenNow();
  await call.catch(() => undefined);
  if (tokenNow() !== token) throw new ApiError('session', '');
  return call;
}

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
    const reply = await forAsker(Actions.getCartDetail({type: selectServiceMode(AppStore.getState())}));
    Actions.cartItemQty(reply);
    const cart = isEmptyCart(reply.data) ? null : reply.data;
    const attempt = currentAttempt();
    if (!attempt) return {cart};
    if (attempt.sentAt === undefined) {
      if (!isAsSeen(attempt, cart)) await leavePaymentPage();
      return {cart};
    }
    const left = cart ? patience(attempt, Date.now()) : 0;
    if (left > 0) {
      await wait(Math.min(left, 1000));
      continue;
    }
    const placed = isUntouched(attempt, cart) ? undefined : await findOrder(attempt);
    keepAttempt(placed ? undefined : unsent(attempt));
    return {cart, placed};
  }
}

/** What is left of an attempt whose order was not placed: the payment, if there was one. */
const unsent = ({sentAt, ...attempt}: Attempt): Attempt | undefined => (attempt.paid ? attempt : undefined);

async function findOrder(attempt: Attempt): Promise<PlacedOrder | undefined> {
  // Whoever opens the app a day later has had that dinner, and a shop may have said no at once.
  const lists = (['active', 'past'] as const).map(type =>
    Actions.getOrderListing({limit: 10, page: 1, type}),
  );
  const rows = (await Promise.all(lists)).flatMap(({data}) => data?.data ?? []);
  const row = orderMadeOf(attempt, rows);
  return row && {id: row.order_id, order_number: row.order_number};
}

async function proceed(wish: Wish | undefined): Promise<Outcome | undefined> {
  const begun = currentAttempt();
  // Where only the order is missing, the payment was for the cart as it was.
  const now = begun?.paid && begun.sentAt === undefined ? undefined : await settle();
  if (now?.placed) return {placed: now.placed};
  const open = currentAttempt();
  if (open?.paid) return send(open, () => Actions.placeOrder(orderBody(open)));
  if (open?.pageUrl) return {pageUrl: open.pageUrl, title: open.option.title};

  if (!wish) return undefined;
  const {cart, option, addressId, tip, cardToken} = wish;
  const attempt: Attempt = {
    lines: linesOf(cart),
    goods: goodsOf(cart),
    option,
    addressId,
    tip,
    due: dueFor(cart, tip),
  };
  const seen = now?.cart ?? null;
  if (!isAsSeen(attempt, seen)) return {changed: seen};

  const path = paymentPath(option);
  if (path === 'order') return send(attempt, () => Actions.placeOrder(orderBody(attempt)));

  const payment: CartPayment = {
    gateway: option.code.toLowerCase(),
    token: tokenNow() ?? '',
    total: cart.total_payable_amount ?? 0,
    tip,
    addressId,
    optionId: option.id,
  };
  const pay = async (query: ReturnType<typeof cartPageQuery | typeof cartChargeQuery>) =>
    granted(await Actions.openPaymentWebUrl([payment.gateway], query));
  if (path === 'card') {
    if (!cardToken) throw new ApiError('refused', Strings.NOT_ADDED_CART_DETAIL_FOR_PAYMENT_METHOD);
    return send(attempt, () => pay(cartChargeQuery(payment, cardToken)) as Promise<Reply<PlacedOrder>>);
  }
  const pageUrl = String((await forAsker(pay(cartPageQuery(payment)))).data);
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
    const {data, message} = await forAsker(call());
    keepAttempt(undefined);
    Actions.cartItemQty({});
    return {placed: data, message};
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
 * The page that waits for a payment is given up. But it may have been paid without our hearing of it, and then it leads
 * straight to its success. Where nobody can tell, the page stays, unless the customer wants to take the risk.
 */
async function leavePaymentPage(takesRisk = () => Promise.resolve(false)) {
  const attempt = currentAttempt();
  if (!attempt?.pageUrl || attempt.paid) return;
  const end = await forAsker(finalAddress(attempt.pageUrl));
  if (end === undefined && !(await takesRisk())) return;
  const paid = end === undefined ? undefined : paidPayment(end);
  keepAttempt(paid && {...attempt, paid});
}

/** Another method was chosen. Whoever has paid already was asked before they could choose. */
export async function changeMethod() {
  if (currentAttempt()?.paid) keepAttempt(undefined);
  else
    await leavePaymentPage(() =>
      ask('', Strings.PAYMENT_UNCLEAR, {no: Strings.CANCEL, yes: Strings.CONFIRM}),
    );
}
