import {z} from 'zod';
import {mode, numeric} from '../engine/check';
import {InvalidRequestError} from '../engine/invalidRequest';
import {success, failure, route, type RequestContext, type Envelope} from '../engine/route';
import {orderResponse} from '../responses/order';
import {completeCheckout, prepareOrder, type CheckoutInput} from '../db/checkout';
import {findOrder} from '../db/orderQueries';
import {cents, exchangeRate} from '../db/money';
import {
  CASH,
  cartOptions,
  charge,
  createPayment,
  paymentOptionById,
  payerOf,
  redeemPayment,
  isPayLater,
  rideOptions,
  walletOptions,
} from '../db/payments';
import {addWalletTransaction, getWallet} from '../db/wallet';
import type {Order, PaymentPurpose} from '../db/types';

export const checkoutRoutes = [
  route({
    method: 'POST',
    path: '/place/order',
    acceptsPosition: true,
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({
      address_id: numeric.optional(),
      payment_option_id: numeric,
      transaction_id: z.string().min(1).optional(),
      // A number or a string, depending on whether the tip was selected or typed.
      tip: numeric.optional(),
      type: z.union([mode, z.literal('')]).optional(),
      is_gift: z.literal([0, 1]).optional(),
    }),
    handler(context) {
      const {body} = context;
      const input = {
        addressId: body.address_id,
        optionId: body.payment_option_id,
        tip: cents(body.tip ?? 0),
        mode: body.type || undefined,
        isGift: body.is_gift === 1,
      };
      const prepared = prepareOrder(checkoutContext(context), input);
      if (typeof prepared === 'string') return failure(prepared);
      const due = prepared.bill.payable + input.tip;
      if (!body.transaction_id) {
        if (due > 0 && input.optionId !== CASH.id && !isPayLater(input.optionId)) {
          throw new InvalidRequestError(
            `${paymentOptionById(input.optionId)?.title} needs a payment before the order`,
          );
        }
        return orderPlacedResponse(context, completeCheckout(checkoutContext(context), input, prepared));
      }
      const payment = redeemPayment(context, body.transaction_id, {
        purpose: 'cart',
        optionId: input.optionId,
        amount: due,
      });
      if (typeof payment === 'string') return failure(payment);
      return orderPlacedResponse(
        context,
        completeCheckout(checkoutContext(context), input, prepared, payment),
      );
    },
  }),

  ...(['cart', 'wallet', 'pickup_delivery'] as const).map(list =>
    route({
      method: 'GET',
      path: `/payment/options/${list}`,
      headers: list === 'pickup_delivery' ? 'code' : 'base',
      handler: ({tenant}) =>
        success(
          {
            cart: cartOptions(tenant.preferences.home_page_style),
            wallet: walletOptions,
            pickup_delivery: rideOptions,
          }[list],
        ),
    }),
  ),

  route({
    method: 'GET',
    path: '/payment/:gateway',
    headers: 'base',
    requiresAuth: true,
    query: z.strictObject({
      action: z.enum(['cart', 'wallet', 'tip', 'subscription']),
      amount: numeric,
      payment_option_id: numeric,
      tip: numeric.optional(),
      address_id: numeric.optional(),
      auth_token: z.string().optional(),
      stripe_token: z.string().min(1).optional(),
      is_gift: z.literal('1').optional(),
      returnUrl: z.string().optional(),
      cancelUrl: z.string().optional(),
      order_number: z.string().optional(),
      subscription_id: z.string().optional(),
    }),
    async handler(context) {
      const {query, params} = context;
      const option = paymentOptionById(query.payment_option_id);
      const gateway = params.gateway;
      if (!option || (gateway !== option.code.toLowerCase() && gateway !== option.title.toLowerCase())) {
        throw new InvalidRequestError(`payment option ${query.payment_option_id} is not paid at ${gateway}`);
      }
      if (query.stripe_token)
        return query.action === 'cart'
          ? chargeCart(context, query.stripe_token)
          : chargeWallet(context, query.stripe_token);
      return startHostedPayment(context, gateway!);
    },
  }),
];

type PaymentQuery = {
  action: PaymentPurpose;
  amount: number;
  payment_option_id: number;
  tip?: number;
  address_id?: number;
  is_gift?: string;
  auth_token?: string;
  returnUrl?: string;
  cancelUrl?: string;
  order_number?: string;
  subscription_id?: string;
};
type PaymentContext = RequestContext<unknown, PaymentQuery>;

const checkoutContext = (context: RequestContext) => ({
  ...context,
  user: context.user!,
  rate: exchangeRate(context.headers),
});

function orderPlacedResponse(context: RequestContext, order: Order): Envelope {
  return success(
    {...orderResponse(context, order), payment_option_id: order.paymentOptionId},
    'Thank you, your order is placed.',
  );
}

/**
 * The sandbox prices the cart itself. Rejects a different amount from the app, because the user would be
 * charged a total they did not see.
 */
function checkAmount(sent: number, payable: number, tip: number) {
  const allowed = payable ? [payable, payable + tip] : [tip];
  if (!allowed.includes(cents(sent)))
    throw new InvalidRequestError(
      `amount says ${sent}, but the cart costs ${payable / 100} and the tip ${tip / 100}`,
    );
}

async function chargeCart(context: PaymentContext, token: string): Promise<Envelope> {
  const {query, headers} = context;
  if (query.auth_token !== headers.get('authorization'))
    throw new InvalidRequestError('auth_token is not the one of this session');
  const input: CheckoutInput = {
    addressId: query.address_id,
    optionId: query.payment_option_id,
    tip: cents(query.tip ?? 0),
    isGift: query.is_gift === '1',
  };
  const checkout = checkoutContext(context);
  const prepared = prepareOrder(checkout, input);
  if (typeof prepared === 'string') return failure(prepared);
  checkAmount(query.amount, prepared.bill.payable, input.tip);
  const payment = await charge(context.db, token, {
    ...payerOf(context),
    optionId: input.optionId,
    purpose: 'cart',
    amount: prepared.bill.payable + input.tip,
  });
  return typeof payment === 'string'
    ? failure(payment)
    : orderPlacedResponse(context, completeCheckout(checkout, input, prepared, payment));
}

async function chargeWallet(context: PaymentContext, token: string): Promise<Envelope> {
  const {query, db, user, now} = context;
  const payment = await charge(db, token, {
    ...payerOf(context),
    optionId: query.payment_option_id,
    purpose: 'wallet',
    amount: cents(query.amount),
  });
  if (typeof payment === 'string') return failure(payment);
  payment.usedFor = 'wallet';
  addWalletTransaction(
    getWallet(db, user!),
    Math.round(payment.amount / payment.rate),
    'Wallet topped up by <b>card</b>',
    now,
  );
  return success({transaction_id: payment.id}, 'Your wallet is topped up.');
}

/** Creates a payment and responds with the URL of its hosted page. */
function startHostedPayment(context: PaymentContext, gateway: string): Envelope {
  const {query, db, tenant, user, origin} = context;
  const {action, order_number: number, payment_option_id: optionId} = query;
  const paysAfterOrder = isPayLater(optionId);
  let amount = cents(query.amount);
  if (action === 'cart' && paysAfterOrder) {
    const unpaidOrder = findOrder(db, tenant, each => each.number === number && each.userId === user!.id);
    if (!unpaidOrder) throw new InvalidRequestError(`there is no order ${number} to pay`);
    checkAmount(query.amount, unpaidOrder.bill.payable + unpaidOrder.tip, 0);
    if (unpaidOrder.transactions.length) return failure('This order is paid already.');
  } else {
    checkReturnPaths(context, gateway);
    if (action === 'cart') {
      const input: CheckoutInput = {addressId: query.address_id, optionId, tip: cents(query.tip ?? 0)};
      const prepared = prepareOrder(checkoutContext(context), input);
      if (typeof prepared === 'string') return failure(prepared);
      checkAmount(query.amount, prepared.bill.payable, input.tip);
      amount = prepared.bill.payable + input.tip;
    }
  }
  const payment = createPayment(db, {
    ...payerOf(context),
    optionId,
    purpose: action,
    amount,
    orderNumber: number,
    planSlug: query.subscription_id,
  });
  const pageUrl = `${origin}/pages/pay/${payment.id}`;
  return success(
    gateway === 'payfast'
      ? {
          redirectUrl: pageUrl,
          formData: {merchant: tenant.name, reference: payment.id, item_name: `Order ${number}`},
        }
      : pageUrl,
  );
}

const RETURN_PATHS: Record<PaymentPurpose, [returnPath: string, cancelPath: string]> = {
  cart: ['cart', 'cart'],
  wallet: ['wallet', 'wallet'],
  tip: ['wallet', 'wallet'],
  subscription: ['', 'subscription'],
};

function checkReturnPaths({query, headers}: PaymentContext, gateway: string) {
  const [returnUrl, cancelUrl] = RETURN_PATHS[query.action].map(
    suffix => `payment/${gateway}/completeCheckout/${headers.get('authorization')}/${suffix}`,
  );
  if (query.returnUrl !== returnUrl) throw new InvalidRequestError(`returnUrl should be ${returnUrl}`);
  if (query.cancelUrl !== cancelUrl) throw new InvalidRequestError(`cancelUrl should be ${cancelUrl}`);
}
