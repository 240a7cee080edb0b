/*
 * Serves the wallet, tips after an order, subscriptions and loyalty points of a signed-in user.
 * Routes that cost money first obtain a payment, through `takePayment` or directly from
 * `redeemPayment`; a string in its place is the message to fail with. Only after that check do
 * they change the wallet or the order and set `usedFor` on the payment. Dividing a payment's
 * amount by its rate gives the unconverted cents that the wallet keeps.
 */
import {z} from 'zod';
import {numeric} from '../engine/check';
import {InvalidRequestError} from '../engine/invalidRequest';
import {pageQuery, paginate} from '../engine/pagination';
import {success, failure, route, type RequestContext} from '../engine/route';
import {amount, cents, exchangeRate} from '../db/money';
import {findOrder} from '../db/orderQueries';
import {CARD, charge, CHECKOUT_SHEET, payerOf, planOptions, redeemPayment} from '../db/payments';
import {generatedImage} from '../db/imageRef';
import {plans, type Plan} from '../db/plans';
import {addWalletTransaction, getWallet} from '../db/wallet';
import type {Payment, PaymentPurpose} from '../db/types';

const DAY_MS = 86_400_000;

/**
 * Must stay sorted by rising points, because the loyalty route takes the last tier that fits. The
 * tier at 0 points gives newcomers one too.
 */
const LOYALTY_TIERS = [
  {name: 'Bronze', points: 0, image: generatedImage('shop', '3rd-place-medal', 'cocoa')},
  {name: 'Silver', points: 500, image: generatedImage('shop', '2nd-place-medal', 'slate')},
  {name: 'Gold', points: 1500, image: generatedImage('shop', '1st-place-medal', 'lemon')},
];

export const walletRoutes = [
  route({
    method: 'GET',
    path: '/myWallet',
    headers: 'code',
    requiresAuth: true,
    query: z.strictObject(pageQuery),
    handler({db, user, query}) {
      const wallet = getWallet(db, user!);
      // Renaming the entry's `amount` to `cents` keeps the imported `amount` function callable in
      // this callback. The sign turns into the type: -250 becomes a 'withdraw' of 250 cents, and
      // an entry of 0 would count as one too.
      const rows = paginate(wallet.transactions, query).map(({amount: cents, description, at}) => ({
        type: cents > 0 ? 'deposit' : 'withdraw',
        amount: amount(Math.abs(cents)),
        meta: description,
        created_at: new Date(at).toISOString(),
      }));
      return success({wallet_amount: amount(wallet.balance), transactions: {data: rows}});
    },
  }),

  route({
    method: 'POST',
    path: '/myWallet/credit',
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({amount: numeric, transaction_id: z.string().min(1)}),
    handler(context) {
      const {db, user, body, now} = context;
      // Names what the payment has to be for: a wallet top-up of this amount through the checkout
      // sheet. The credit itself is taken from the payment, not from the body: 1500 cents paid at
      // rate 1.5 add 1000 to the wallet.
      const due = {purpose: 'wallet', optionId: CHECKOUT_SHEET.id, amount: cents(body.amount)} as const;
      const payment = redeemPayment(context, body.transaction_id, due);
      if (typeof payment === 'string') return failure(payment);
      payment.usedFor = 'wallet';
      addWalletTransaction(
        getWallet(db, user!),
        Math.round(payment.amount / payment.rate),
        'Wallet topped up',
        now,
      );
      return success(undefined, 'Your wallet is topped up.');
    },
  }),

  route({
    method: 'POST',
    path: '/orders/tip-after-order',
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({
      tip_amount: numeric,
      order_number: z.union([z.string(), z.number()]).transform(String),
      transaction_id: z.string().optional(),
    }),
    async handler(context) {
      const {db, tenant, user, body} = context;
      // Matches only the user's own orders. The body's number has been turned into a string, so
      // 1234 and '1234' find the same order.
      const order = findOrder(
        db,
        tenant,
        each => each.number === body.order_number && each.userId === user!.id,
      );
      if (!order) return failure('We can’t find this order.');
      const payment = await takePayment(context, body.transaction_id, 'tip', body.tip_amount);
      if (typeof payment === 'string') return failure(payment);
      // Goes from the payment's currency to the order's by way of the unconverted amount: 300
      // cents at rate 1.5 are 200, which an order with rate 2 records as 400. Further tips add up.
      order.tipAfterOrder += Math.round((payment.amount / payment.rate) * order.rate);
      payment.usedFor = order.id;
      return success(
        {order_number: order.number, tip_amount: amount(order.tipAfterOrder)},
        'Thank you, your tip is on its way.',
      );
    },
  }),

  route({
    method: 'GET',
    path: '/user/subscription/plans',
    headers: 'base',
    requiresAuth: true,
    handler(context) {
      const {subscription} = getWallet(context.db, context.user!);
      // Without a subscription no plan matches, and the `&&` chain below then leaves out the
      // details instead of reading fields of a missing record.
      const plan = plans.find(each => each.id === subscription?.planId);
      return success({
        all_plans: plans.map(each => planResponse(context, each)),
        subscription: subscription &&
          plan && {
            subscription_id: plan.id,
            slug: subscription.slug,
            plan: planResponse(context, plan),
            subscription_amount: planResponse(context, plan).price,
            frequency: plan.frequency,
            end_date: new Date(subscription.until).toISOString(),
            cancelled_at: subscription.cancelledAt && new Date(subscription.cancelledAt).toISOString(),
          },
      });
    },
  }),

  route({
    method: 'GET',
    path: '/user/subscription/selectPlan/:slug',
    headers: 'base',
    requiresAuth: true,
    handler(context) {
      const plan = requirePlan(context);
      // `planResponse` strips the features, so this detail view puts them back.
      return success({
        sub_plan: {...planResponse(context, plan), features: plan.features},
        payment_options: planOptions,
      });
    },
  }),

  route({
    method: 'POST',
    path: '/user/subscription/purchase/:slug',
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({payment_option_id: numeric, transaction_id: z.string().optional()}),
    async handler(context) {
      const {db, user, body, now} = context;
      // Comes before the payment, so that an unknown slug throws before anything is charged.
      const plan = requirePlan(context);
      // This price is already converted for the request, which is why `takePayment` turns it into
      // cents without passing a rate.
      const {price} = planResponse(context, plan);
      const payment = await takePayment(context, body.transaction_id, 'subscription', price, plan.slug);
      if (typeof payment === 'string') return failure(payment);
      const wallet = getWallet(db, user!);
      // Renewing the same plan adds to the time left: with 10 days remaining, a plan that is not
      // yearly ends 40 days from now. An expired one restarts now, and so does a switch to another
      // plan, which replaces the old subscription along with its remaining days.
      const start = wallet.subscription?.planId === plan.id ? Math.max(now, wallet.subscription.until) : now;
      payment.usedFor = plan.slug;
      wallet.subscription = {
        planId: plan.id,
        slug: `${plan.slug}-${user!.id}`,
        until: start + (plan.frequency === 'yearly' ? 365 : 30) * DAY_MS,
        cancelledAt: null,
      };
      return success(undefined, `Welcome to “${plan.title}”.`);
    },
  }),

  route({
    method: 'POST',
    path: '/user/subscription/cancel/:slug',
    headers: 'base',
    requiresAuth: true,
    handler({db, user, params}) {
      const {subscription} = getWallet(db, user!);
      // The slug here is that of the subscription, which joins plan slug and user id, not the slug
      // of the plan.
      if (!subscription || subscription.slug !== params.slug)
        throw new InvalidRequestError(`there is no subscription ${params.slug}`);
      // Holds the moment the cancellation takes effect, not when it was asked for. The
      // subscription stays in the wallet, and buying a plan sets this back to null.
      subscription.cancelledAt = subscription.until;
      return success(undefined, 'Your subscription ends with the paid period.');
    },
  }),

  route({
    method: 'GET',
    path: '/user/loyalty/info',
    headers: 'base',
    requiresAuth: true,
    handler({db, user}) {
      const {pointsEarned: earned, pointsUsed: used} = getWallet(db, user!);
      // Tiers depend on points earned, so spending points never lowers one. With 600 earned, the
      // current tier is Silver and Gold is upcoming with 900 to reach; exactly 500 is already
      // Silver.
      return success({
        current_loyalty: LOYALTY_TIERS.findLast(tier => tier.points <= earned),
        loyalty_points_earned: earned,
        loyalty_points_used: used,
        upcoming_loyalty: LOYALTY_TIERS.filter(tier => tier.points > earned).map(tier => ({
          ...tier,
          points_to_reach: tier.points - earned,
        })),
      });
    },
  }),
];

/** For the endpoints whose transaction id is either a card token to charge or the id of a paid page. */
async function takePayment(
  context: RequestContext,
  id: string | undefined,
  purpose: PaymentPurpose,
  price: number | string,
  planSlug?: string,
): Promise<Payment | string> {
  // `due` is spread after the payer's fields when charging, so its values win. An id that is
  // missing or lacks the token prefix goes to `redeemPayment`. Callers have to test the result for
  // a string before using it as a payment.
  const due = {purpose, optionId: CARD.id, amount: cents(price), planSlug};
  return id?.startsWith('tok_')
    ? charge(context.db, id, {...payerOf(context), ...due})
    : redeemPayment(context, id, due);
}

/**
 * Throws for an unknown slug rather than returning a failure, so callers can use the plan without
 * a check.
 */
function requirePlan({params}: RequestContext): Plan {
  const plan = plans.find(each => each.slug === params.slug);
  if (!plan) throw new InvalidRequestError(`there is no plan ${params.slug}`);
  return plan;
}

/**
 * Drops `features` and `discount` from the plan, passes the other fields through, and replaces the
 * price by one converted with the rate of the request's headers.
 */
const planResponse = ({headers}: RequestContext, {features: _, discount: __, price, ...plan}: Plan) => ({
  ...plan,
  price: amount(cents(price, exchangeRate(headers))),
});
