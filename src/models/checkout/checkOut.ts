import {Actions} from '@/actions/actions';
import {ApiError, requireData} from '@/api/apiError';
import type {CartDetail} from '@/domain/cart/records';
import {hasSameItemsAndPrice, purchaseOf, type Purchase} from '@/domain/payment/attempt';
import {paymentPath} from '@/domain/payment/path';
import {cartChargeQuery, cartPageQuery, type CartPayment, type PaymentUrlQuery} from '@/domain/payment/query';
import type {PaymentOption, PlacedOrder} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {resetCartBadge} from '@/models/cart/cartRequests';
import {rejectIfSessionChanged, getAuthToken} from '@/models/requests/rejectIfSessionChanged';
import {clearAttempt, currentAttempt, saveAttempt} from '@/store/attempt';
import {reconcile, type ReconciledCart} from './reconcile';

// Ensures that a payment creates exactly one order. Not a hook, so it outlives the cart screen.

export type CheckoutInput = {
  cart: CartDetail;
  option: PaymentOption;
  cardToken?: string;
  addressId: number;
  tip: number;
};

/**
 * The placed order; or the page on which to pay first; or the current cart, if its items or price have changed
 * since the customer saw it.
 */
export type CheckoutResult =
  {placed: PlacedOrder; message?: string} | {pageUrl: string; title: string} | {changed: CartDetail | null};

let queue: Promise<unknown> = Promise.resolve();

/** Runs tasks one at a time: a cart loaded while its order is in flight would be out of date. */
function enqueue<Result>(task: () => Promise<Result>): Promise<Result> {
  const result = queue.then(task, task);
  queue = result;
  return result;
}

/** Loads the cart. Also returns the placed order if an earlier request succeeded but its response was lost. */
export const readCart = (): Promise<ReconciledCart> => enqueue(reconcile);

let isCheckingOut = false;

/**
 * Advances the checkout to a payment page or an order. A pending attempt takes precedence over `input`. Resolves
 * with undefined if a checkout is already running.
 */
export async function checkOut(input?: CheckoutInput): Promise<CheckoutResult | undefined> {
  if (isCheckingOut) return undefined;
  isCheckingOut = true;
  try {
    return await enqueue(() => proceed(input));
  } finally {
    isCheckingOut = false;
  }
}

async function proceed(input: CheckoutInput | undefined): Promise<CheckoutResult | undefined> {
  // After a payment the cart is not reloaded: the order has to be placed in any case.
  const current = currentAttempt()?.stage.is === 'paid' ? undefined : await reconcile();
  if (current?.placed) return {placed: current.placed};
  const attempt = currentAttempt();
  if (attempt?.stage.is === 'paid') return placeOrder(attempt, attempt.stage.transactionId);
  if (attempt?.stage.is === 'paying') return {pageUrl: attempt.stage.pageUrl, title: attempt.option.title};
  return input && startCheckout(input, current?.cart ?? null);
}

async function startCheckout(
  {cart, cardToken, ...choices}: CheckoutInput,
  current: CartDetail | null,
): Promise<CheckoutResult> {
  const purchase = purchaseOf(cart, choices);
  if (!hasSameItemsAndPrice(purchase, current)) return {changed: current};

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
    return submitOrder(purchase, undefined, charge);
  }
  const {data: pageUrl} = await rejectIfSessionChanged(pay<string>(payment.gateway, cartPageQuery(payment)));
  saveAttempt({...purchase, stage: {is: 'paying', pageUrl}});
  return {pageUrl, title: option.title};
}

type PaymentResponse<Data> = {data: Data; message?: string};

/** A payment request succeeds only with the status "Success" and data. */
async function pay<Data>(gateway: string, query: PaymentUrlQuery): Promise<PaymentResponse<Data>> {
  const {status, data, message, error} = await Actions.openPaymentWebUrl([gateway], query);
  if (status === 'Success' && data) return {data: data as Data, message};
  throw new ApiError('refused', message || error || '');
}

const placeOrder = (purchase: Purchase, transactionId?: string) =>
  submitOrder(purchase, transactionId, () =>
    Actions.placeOrder({
      address_id: purchase.addressId,
      payment_option_id: purchase.option.id,
      ...(transactionId ? {transaction_id: transactionId} : {}),
      ...(purchase.tip ? {tip: purchase.tip} : {}),
    }),
  );

async function submitOrder(
  purchase: Purchase,
  transactionId: string | undefined,
  call: () => Promise<{data?: PlacedOrder | null; message?: string}>,
): Promise<CheckoutResult> {
  const markSent = (sentAt: number) => saveAttempt({...purchase, stage: {is: 'sent', sentAt, transactionId}});
  markSent(Date.now());
  try {
    const {data, message} = await rejectIfSessionChanged(call());
    const placed = requireData(data); // without it, the order is looked up below
    clearAttempt();
    resetCartBadge();
    return {placed, message};
  } catch (error) {
    // The attempt stays, and is reconciled after the next sign-in.
    if (error instanceof ApiError && error.kind === 'session') throw error;
    // After a response there is no need to wait for the server. But even a rejection does not prove that no order
    // was placed: the OS may resend a request whose response was lost, and the second one finds an empty cart.
    const hasResponse = error instanceof ApiError && error.kind !== 'offline';
    if (hasResponse) markSent(0);
    const current = await reconcile().catch(() => undefined);
    if (current?.placed) return {placed: current.placed};
    throw error;
  }
}
