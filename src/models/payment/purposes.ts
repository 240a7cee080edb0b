import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import {getAuthToken} from '@/api/rejectIfSessionChanged';
import type {Numeric} from '@/domain/flag';
import {cents} from '@/domain/money';
import {isSameCurrency} from '@/domain/payment/attempt';
import {returnPaths, type PaymentUrlQuery} from '@/domain/payment/query';
import type {PaymentOption} from '@/domain/payment/records';
import {isSubscribedTo, type UserSubscription} from '@/domain/payment/subscription';
import {selectTenantCurrency} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {fetchPageUrl, requireSuccess, type Purpose} from './purpose';

// Unlike the cart, these name the gateway by the option's title.
const gatewayOf = ({title}: PaymentOption) => title.toLowerCase();

/** Requests a hosted page. `paths` are the last segments of the return path and the cancel path. */
function requestPage(option: PaymentOption, amount: Numeric, paths: [string, string], rest: PaymentUrlQuery) {
  const gateway = gatewayOf(option);
  return fetchPageUrl(gateway, {amount, ...returnPaths(gateway, getAuthToken() ?? '', ...paths), ...rest});
}

type TipRequest = {amount: Numeric; orderId: number};

const fetchTipCents = async (order_id: number) =>
  cents(requireData((await Actions.getOrderDetail({order_id})).data).tip_amount);

export const tipPurpose = (order_number: Numeric): Purpose<TipRequest, true> => ({
  key: `tip:${order_number}`,
  async finish({request}, transactionId) {
    const body = {tip_amount: request.amount, order_number, transaction_id: transactionId || undefined};
    requireSuccess(await Actions.tipAfterOrder(body));
    return true;
  },
  requestPage: ({option, request}) =>
    requestPage(option, request.amount, ['wallet', 'wallet'], {
      payment_option_id: option.id,
      action: 'tip',
      order_number,
    }),
  evidence: {
    readBaseline: ({request}) => fetchTipCents(request.orderId),
    find: async ({request}, baseline) =>
      (await fetchTipCents(request.orderId)) > Number(baseline) || undefined,
  },
});

type TopUpRequest = {amount: Numeric};

/** Returns the wallet's latest deposits, one a line. They have no id. */
export async function fetchDeposits(): Promise<string> {
  const {data} = await Actions.walletHistory({page: 1, limit: 12});
  return (data.transactions?.data ?? [])
    .filter(({type}) => type === 'deposit')
    .map(({amount, created_at}) => `${cents(amount)} ${created_at}`)
    .join('\n');
}

const linesOf = (text: string): string[] => text.match(/.+/g) ?? [];

/** Returns the deposits that `before` did not include. */
function newDeposits(before: string, now: string) {
  const earlier = linesOf(before);
  return linesOf(now).filter(deposit => {
    const index = earlier.indexOf(deposit);
    if (index !== -1) earlier.splice(index, 1); // another one may look the same
    return index === -1;
  });
}

export const topUpPurpose: Purpose<TopUpRequest, true> = {
  key: 'wallet',
  async finish({way, request}, transaction_id = '') {
    // The server credits a hosted payment by itself.
    if (way === 'sheet') await Actions.walletCredit({amount: request.amount, transaction_id});
    return true;
  },
  async charge({option, request}, stripe_token) {
    const query = {amount: request.amount, payment_option_id: option.id, action: 'wallet', stripe_token};
    requireSuccess(await Actions.openPaymentWebUrl([gatewayOf(option)], query));
    return true;
  },
  requestPage: ({option, request}) =>
    requestPage(option, request.amount, ['wallet', 'wallet'], {
      payment_option_id: option.id,
      action: 'wallet',
    }),
  evidence: {
    readBaseline: async ({way}) => (way === 'page' ? undefined : fetchDeposits()),
    async find({cents: paid, currency}, baseline) {
      // Deposits are in the tenant's own currency. What an amount in another one comes to is not known here.
      const isKnownAmount = isSameCurrency(currency, selectTenantCurrency(AppStore.getState()));
      const deposits = newDeposits(String(baseline), await fetchDeposits());
      return deposits.some(deposit => !isKnownAmount || deposit.startsWith(`${paid} `)) || undefined;
    },
  },
};

type PlanRequest = {planId: Numeric; slug: string; price: Numeric};

const fetchSubscription = async () => requireData((await Actions.getAllSubscriptions()).data).subscription;

/** A renewal keeps the plan, but moves the end date or lifts the cancellation. */
export const termOf = (subscription: UserSubscription | null | undefined) =>
  [subscription?.subscription_id, subscription?.end_date, subscription?.cancelled_at].join();

export const planPurpose: Purpose<PlanRequest, true> = {
  key: 'plan',
  async finish({option, request}, transactionId) {
    const body = {payment_option_id: option.id, transaction_id: transactionId || undefined};
    await Actions.purchaseSubscriptionPlan([request.slug], body);
    return true;
  },
  requestPage: ({option, request}) =>
    requestPage(option, request.price, ['', 'subscription'], {
      subscription_id: request.slug,
      payment_option_id: option.id,
      action: 'subscription',
    }),
  evidence: {
    readBaseline: async () => termOf(await fetchSubscription()),
    async find({request}, baseline) {
      const subscription = await fetchSubscription();
      if (!subscription || !isSubscribedTo(subscription, request.planId)) return undefined;
      const wasOnlyCancelled = termOf({...subscription, cancelled_at: null}) === baseline;
      return (termOf(subscription) !== baseline && !wasOnlyCancelled) || undefined;
    },
  },
  isSameItem: (a, b) => a.slug === b.slug,
  async fits(payment) {
    const {data} = await Actions.selectSpecificSubscriptionPlan([payment.request.slug]);
    return cents(requireData(data?.sub_plan).price) === payment.cents;
  },
};
