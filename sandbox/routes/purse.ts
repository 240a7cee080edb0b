/*
 * Serves what a signed-in user holds besides orders: wallet, membership and loyalty points, plus
 * tips added after an order. The routes that take money look the payment up by `transaction_id`
 * and call paidElsewhere only for an unknown id. The tip and purchase routes also read `usedFor`,
 * so that a repeated request doesn't apply the same payment twice. A payment keeps its amount
 * together with the exchange rate of its request, and dividing one by the other gives the unit in
 * which the wallet is kept.
 */
import {z} from 'zod';
import {numeric} from '../engine/check';
import {Complaint} from '../engine/complaint';
import {page, pageOf} from '../engine/page';
import {done, refused, route, type Call} from '../engine/route';
import {amount, cents, rateOf} from '../world/money';
import {orderBy} from '../world/orderBook';
import {openPayment, paymentById, planOptions} from '../world/payments';
import {drawn} from '../world/picture';
import {plans, type Plan} from '../world/plans';
import {moveMoney, purseOf} from '../world/purse';
import type {Payment, Purpose} from '../world/records';

/**
 * One day in milliseconds, the unit of `now` and `until`: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;

/**
 * Keep the tiers in ascending order of points: the loyalty route takes the last one reached as the
 * current tier. The first must stay at 0, so that a user without points has a tier too.
 */
const TIERS = [
  {name: 'Bronze', points: 0, image: drawn('shop', '3rd-place-medal', 'cocoa')},
  {name: 'Silver', points: 500, image: drawn('shop', '2nd-place-medal', 'slate')},
  {name: 'Gold', points: 1500, image: drawn('shop', '1st-place-medal', 'lemon')},
];

export const purseRoutes = [
  route({
    method: 'GET',
    path: '/myWallet',
    headers: 'code',
    signedIn: true,
    query: z.strictObject(page),
    answer({world, user, query}) {
      const purse = purseOf(world, user!);
      // `cents` is the signed amount of the move here and hides the imported function of that
      // name. The sign becomes the type and the size is shown without it: -250 is a withdrawal of
      // 250 cents.
      const rows = pageOf(purse.moves, query).map(({amount: cents, about, at}) => ({
        type: cents > 0 ? 'deposit' : 'withdraw',
        amount: amount(Math.abs(cents)),
        meta: about,
        created_at: new Date(at).toISOString(),
      }));
      return done({wallet_amount: amount(purse.wallet), transactions: {data: rows}});
    },
  }),

  route({
    method: 'POST',
    path: '/myWallet/credit',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({amount: numeric, transaction_id: z.string().min(1)}),
    answer(call) {
      const {world, user, body, now} = call;
      // The answer may have got lost: the same payment tops up once.
      if (!paymentById(world, body.transaction_id)) {
        const payment = paidElsewhere(call, body.transaction_id, 'wallet', body.amount);
        // Converts the payment back with its own rate: 1100 cents paid at a rate of 1.1 add 1000
        // to the wallet.
        moveMoney(purseOf(world, user!), Math.round(payment.amount / payment.rate), 'Wallet topped up', now);
      }
      return done(undefined, 'Your wallet is topped up.');
    },
  }),

  route({
    method: 'POST',
    path: '/orders/tip-after-order',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({
      tip_amount: numeric,
      order_number: z.union([z.string(), z.number()]).transform(String),
      transaction_id: z.string().optional(),
    }),
    answer(call) {
      const {world, tenant, user, body} = call;
      // The schema has turned the number into a string, so 1042 and "1042" find the same order.
      // Another user's order gets the same answer as one that doesn't exist.
      const order = orderBy(
        world,
        tenant,
        each => each.number === body.order_number && each.userId === user!.id,
      );
      if (!order) return refused('We can’t find this order.');
      // A known payment is reused as it was recorded, so `tip_amount` counts only when the id is
      // new. Without an id `payment` stays undefined, and the check below refuses the request.
      const payment = body.transaction_id
        ? (paymentById(world, body.transaction_id) ??
          paidElsewhere(call, body.transaction_id, 'tip', body.tip_amount))
        : undefined;
      if (payment?.state !== 'paid') return refused('We have not received this payment.');
      // The tip is added in the order's currency: 550 cents paid at a rate of 1.1 become 500 on an
      // order with rate 1. This must run before `usedFor` is set, or no tip would ever be added.
      // Further payments add to the earlier tips.
      if (!payment.usedFor) order.laterTip += Math.round((payment.amount / payment.rate) * order.rate);
      payment.usedFor = order.id;
      return done(
        {order_number: order.number, tip_amount: amount(order.laterTip)},
        'Thank you, your tip is on its way.',
      );
    },
  }),

  route({
    method: 'GET',
    path: '/user/subscription/plans',
    headers: 'base',
    signedIn: true,
    answer(call) {
      const {membership} = purseOf(call.world, call.user!);
      // Without a membership `planId` is undefined and no plan matches; `subscription` then takes
      // the empty value of `membership` itself.
      const plan = plans.find(each => each.id === membership?.planId);
      return done({
        all_plans: plans.map(each => planReply(call, each)),
        subscription: membership &&
          plan && {
            subscription_id: plan.id,
            slug: membership.slug,
            plan: planReply(call, plan),
            subscription_amount: planReply(call, plan).price,
            frequency: plan.frequency,
            end_date: new Date(membership.until).toISOString(),
            cancelled_at: membership.cancelledAt && new Date(membership.cancelledAt).toISOString(),
          },
      });
    },
  }),

  route({
    method: 'GET',
    path: '/user/subscription/selectPlan/:slug',
    headers: 'base',
    signedIn: true,
    answer(call) {
      const plan = planOf(call);
      // planReply strips the features from a plan, so this screen adds them back.
      return done({
        sub_plan: {...planReply(call, plan), features: plan.features},
        payment_options: planOptions,
      });
    },
  }),

  route({
    method: 'POST',
    path: '/user/subscription/purchase/:slug',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({payment_option_id: numeric, transaction_id: z.string().optional()}),
    answer(call) {
      const {world, user, body, now} = call;
      const plan = planOf(call);
      if (!body.transaction_id) return refused('We have not received this payment.');
      // The price comes from the plan and not from the request body. planReply has already
      // converted it to the request's currency, which is what paidElsewhere expects along with the
      // rate it stores.
      const payment =
        paymentById(world, body.transaction_id) ??
        paidElsewhere(call, body.transaction_id, 'subscription', planReply(call, plan).price);
      if (payment.state !== 'paid') return refused('We have not received this payment.');
      if (!payment.usedFor) {
        const purse = purseOf(world, user!);
        // Renewing the same plan early keeps the days left: a monthly plan with 10 days to go then
        // ends in 40 days. After a lapse Math.max picks `now`, and a switch to another plan starts
        // at once, without the old plan's remaining days.
        const start = purse.membership?.planId === plan.id ? Math.max(now, purse.membership.until) : now;
        payment.usedFor = plan.slug;
        // The whole membership is replaced, so buying also clears an earlier cancellation. The
        // slug joins the plan's slug and the user's id, and the cancel route expects this combined
        // form.
        purse.membership = {
          planId: plan.id,
          slug: `${plan.slug}-${user!.id}`,
          until: start + (plan.frequency === 'yearly' ? 365 : 30) * DAY,
          cancelledAt: null,
        };
      }
      return done(undefined, `Welcome to “${plan.title}”.`);
    },
  }),

  route({
    method: 'POST',
    path: '/user/subscription/cancel/:slug',
    headers: 'base',
    signedIn: true,
    answer({world, user, params, now}) {
      const {membership} = purseOf(world, user!);
      // `params.slug` is the membership's slug, such as `basic-7` for user 7 on a plan with the
      // slug `basic`, and not the plan's own.
      if (!membership || membership.slug !== params.slug)
        throw new Complaint(`there is no subscription ${params.slug}`);
      // Only the cancellation time is noted. `until` stays as it is, so the paid period runs to
      // its end.
      membership.cancelledAt = now;
      return done(undefined, 'Your subscription ends with the paid period.');
    },
  }),

  route({
    method: 'GET',
    path: '/user/loyalty/info',
    headers: 'base',
    signedIn: true,
    answer({world, user}) {
      const {pointsEarned: earned, pointsUsed: used} = purseOf(world, user!);
      // Tiers depend on the points earned, so spending points never lowers one. With 600 earned
      // the current tier is Silver, and Gold is upcoming with 900 to reach.
      return done({
        current_loyalty: TIERS.findLast(tier => tier.points <= earned),
        loyalty_points_earned: earned,
        loyalty_points_used: used,
        upcoming_loyalty: TIERS.filter(tier => tier.points > earned).map(tier => ({
          ...tier,
          points_to_reach: tier.points - earned,
        })),
      });
    },
  }),
];

/** Card tokens and the checkout sheet tell us only an id: the money is taken here. */
function paidElsewhere(call: Call, id: string, purpose: Purpose, price: number | string): Payment {
  // The rate is stored with the amount, because the wallet and tip routes later convert the
  // payment with it, whatever currency a later request uses.
  const fields = {
    tenantCode: call.tenant.code,
    userId: call.user!.id,
    rate: rateOf(call.headers),
    optionId: 0,
    purpose,
    amount: cents(price),
  };
  const payment = openPayment(call.world, fields, id);
  // An id that starts with `tok_declined` stands for a declined card; any other id counts as paid.
  payment.state = id.startsWith('tok_declined') ? 'refused' : 'paid';
  return payment;
}

/**
 * Throws for an unknown slug, so callers can use the plan without a check.
 */
function planOf({params}: Call): Plan {
  const plan = plans.find(each => each.slug === params.slug);
  if (!plan) throw new Complaint(`there is no plan ${params.slug}`);
  return plan;
}

/**
 * Drops the features and the discount from the reply and converts the price with the rate of the
 * request.
 */
const planReply = ({headers}: Call, {features: _, discount: __, price, ...plan}: Plan) => ({
  ...plan,
  price: amount(cents(price, rateOf(headers))),
});
