import {z} from 'zod';
import {mode, numeric} from '../engine/check';
import {Complaint} from '../engine/complaint';
import {done, refused, route, type Call, type Envelope} from '../engine/route';
import {orderReply} from '../replies/order';
import {order, readyToOrder, type Wish} from '../world/checkout';
import {orderBy} from '../world/orderBook';
import {cents, rateOf} from '../world/money';
import {
  cartOptions,
  charge,
  openPayment,
  optionById,
  paymentById,
  paysLater,
  rideOptions,
  walletOptions,
} from '../world/payments';
import {moveMoney, purseOf} from '../world/purse';
import {tokenOf} from '../world/tokens';
import type {Order, Payment, Purpose} from '../world/records';

const CASH = 1;
const RAZORPAY = 10;

export const checkoutRoutes = [
  route({
    method: 'POST',
    path: '/place/order',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({
      address_id: numeric.optional(),
      payment_option_id: numeric,
      transaction_id: z.string().min(1).optional(),
      // As it was picked or typed.
      tip: numeric.optional(),
      type: z.union([mode, z.literal('')]).optional(),
      is_gift: z.literal([0, 1]).optional(),
    }),
    answer(call) {
      const {body, world, tenant} = call;
      const known = body.transaction_id ? paymentById(world, body.transaction_id) : undefined;
      if (known && known.userId !== call.user!.id) throw new Complaint('somebody else made this payment');
      // Whoever asks again with the same payment gets the order that he has paid already.
      const bought = known && orderBy(world, tenant, each => each.transactions.includes(known.id));
      if (bought) return placed(call, bought);

      const wish = {
        addressId: body.address_id,
        optionId: body.payment_option_id,
        tip: cents(body.tip ?? 0),
        mode: body.type || undefined,
        isGift: body.is_gift === 1,
      };
      const ready = readyToOrder(customerOf(call), wish);
      if (typeof ready === 'string') return refused(ready);
      const due = ready.bill.payable + wish.tip;
      if (!body.transaction_id) {
        if (due > 0 && wish.optionId !== CASH && !paysLater(wish.optionId)) {
          throw new Complaint(`${optionById(wish.optionId)?.title} needs a payment before the order`);
        }
        return placed(call, order(customerOf(call), wish, ready));
      }
      const payment =
        known ?? (wish.optionId === RAZORPAY ? paidInSheet(call, body.transaction_id, due) : undefined);
      if (payment?.state !== 'paid' || payment.purpose !== 'cart')
        return refused('We have not received this payment.');
      return placed(call, order(customerOf(call), wish, ready, payment));
    },
  }),

  ...(['cart', 'wallet', 'pickup_delivery'] as const).map(list =>
    route({
      method: 'GET',
      path: `/payment/options/${list}`,
      headers: list === 'pickup_delivery' ? 'code' : 'base',
      answer: ({tenant}) =>
        done(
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
    signedIn: true,
    query: z.strictObject({
      action: z.enum(['cart', 'wallet', 'tip', 'subscription']),
      amount: numeric,
      payment_option_id: numeric,
      tip: numeric.optional(),
      address_id: numeric.optional(),
      auth_token: z.string().optional(),
      stripe_token: z.string().min(1).optional(),
      returnUrl: z.string().optional(),
      cancelUrl: z.string().optional(),
      order_number: z.string().optional(),
      subscription_id: z.string().optional(),
    }),
    async answer(call) {
      const {query, params} = call;
      const option = optionById(query.payment_option_id);
      const gateway = params.gateway;
      if (!option || (gateway !== option.code.toLowerCase() && gateway !== option.title.toLowerCase())) {
        throw new Complaint(`payment option ${query.payment_option_id} is not paid at ${gateway}`);
      }
      if (query.stripe_token)
        return query.action === 'cart'
          ? chargeCart(call, query.stripe_token)
          : chargeWallet(call, query.stripe_token);
      return hostedPage(call, gateway!);
    },
  }),
];

type Query = {
  action: Purpose;
  amount: number;
  payment_option_id: number;
  tip?: number;
  address_id?: number;
  auth_token?: string;
  returnUrl?: string;
  cancelUrl?: string;
  order_number?: string;
  subscription_id?: string;
};
type PaymentCall = Call<unknown, Query>;

const customerOf = (call: Call) => ({...call, user: call.user!, rate: rateOf(call.headers)});
const payer = (call: Call) => ({
  tenantCode: call.tenant.code,
  userId: call.user!.id,
  rate: rateOf(call.headers),
});

/** The checkout sheet charges by itself and tells only its id. */
function paidInSheet(call: Call, id: string, amount: number): Payment {
  const payment = openPayment(call.world, {...payer(call), optionId: RAZORPAY, purpose: 'cart', amount}, id);
  payment.state = 'paid';
  return payment;
}

function placed(call: Call, made: Order): Envelope {
  return done(
    {...orderReply(call, made), payment_option_id: made.paymentOptionId},
    'Thank you, your order is placed.',
  );
}

/** The price comes from our own cart. What the app believed it to be must agree, or people pay another sum than they saw. */
function checkAmount(sent: number, payable: number, tip: number) {
  const allowed = payable ? [payable, payable + tip] : [tip];
  if (!allowed.includes(cents(sent)))
    throw new Complaint(`amount says ${sent}, but the cart costs ${payable / 100} and the tip ${tip / 100}`);
}

async function chargeCart(call: PaymentCall, token: string): Promise<Envelope> {
  const {query, user} = call;
  if (query.auth_token !== tokenOf(user!)) throw new Complaint('auth_token is not the one of this user');
  const wish: Wish = {
    addressId: query.address_id,
    optionId: query.payment_option_id,
    tip: cents(query.tip ?? 0),
  };
  const customer = customerOf(call);
  const ready = readyToOrder(customer, wish);
  if (typeof ready === 'string') return refused(ready);
  checkAmount(query.amount, ready.bill.payable, wish.tip);
  const payment = await charge(call.world, token, {
    ...payer(call),
    optionId: wish.optionId,
    purpose: 'cart',
    amount: ready.bill.payable + wish.tip,
  });
  return typeof payment === 'string' ? refused(payment) : placed(call, order(customer, wish, ready, payment));
}

async function chargeWallet(call: PaymentCall, token: string): Promise<Envelope> {
  const {query, world, user, now} = call;
  const payment = await charge(world, token, {
    ...payer(call),
    optionId: query.payment_option_id,
    purpose: 'wallet',
    amount: cents(query.amount),
  });
  if (typeof payment === 'string') return refused(payment);
  payment.usedFor = 'wallet';
  moveMoney(
    purseOf(world, user!),
    Math.round(payment.amount / payment.rate),
    'Wallet topped up by <b>card</b>',
    now,
  );
  return done({transaction_id: payment.id}, 'Your wallet is topped up.');
}

/** Opens a payment and says where it is made. */
function hostedPage(call: PaymentCall, gateway: string): Envelope {
  const {query, world, tenant, user, origin} = call;
  const {action, order_number: number, payment_option_id: optionId} = query;
  const later = paysLater(optionId);
  let amount = cents(query.amount);
  if (action === 'cart' && later) {
    const waiting = orderBy(world, tenant, each => each.number === number && each.userId === user!.id);
    if (!waiting) throw new Complaint(`there is no order ${number} to pay`);
    checkAmount(query.amount, waiting.bill.payable + waiting.tip, 0);
    if (waiting.transactions.length) return refused('This order is paid already.');
  } else {
    checkReturnPaths(call, gateway);
    if (action === 'cart') {
      const wish: Wish = {addressId: query.address_id, optionId, tip: cents(query.tip ?? 0)};
      const ready = readyToOrder(customerOf(call), wish);
      if (typeof ready === 'string') return refused(ready);
      checkAmount(query.amount, ready.bill.payable, wish.tip);
      amount = ready.bill.payable + wish.tip;
    }
  }
  const payment = openPayment(world, {
    ...payer(call),
    optionId,
    purpose: action,
    amount,
    orderNumber: number,
  });
  const page = `${origin}/pages/pay/${payment.id}`;
  return done(
    gateway === 'payfast'
      ? {
          redirectUrl: page,
          formData: {merchant: tenant.name, reference: payment.id, item_name: `Order ${number}`},
        }
      : page,
  );
}

const RETURNS: Record<Purpose, [back: string, cancel: string]> = {
  cart: ['cart', 'cart'],
  wallet: ['wallet', 'wallet'],
  tip: ['wallet', 'wallet'],
  subscription: ['', 'subscription'],
};

function checkReturnPaths({query, user}: PaymentCall, gateway: string) {
  const [back, cancel] = RETURNS[query.action].map(
    end => `payment/${gateway}/completeCheckout/${tokenOf(user!)}/${end}`,
  );
  if (query.returnUrl !== back) throw new Complaint(`returnUrl should be ${back}`);
  if (query.cancelUrl !== cancel) throw new Complaint(`cancelUrl should be ${cancel}`);
}
