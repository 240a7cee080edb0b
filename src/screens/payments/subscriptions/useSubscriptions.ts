import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {ApiError, requireData} from '@/api/apiError';
import type {Numeric} from '@/domain/flag';
import {cents, hasAmount} from '@/domain/money';
import {isPaid} from '@/domain/payment/attempt';
import {isSameOption} from '@/domain/payment/options';
import type {PaymentOption} from '@/domain/payment/records';
import type {SubscriptionPlan, UserSubscription} from '@/domain/payment/subscription';
import {Strings} from '@/languages/strings';
import {planPurpose, termOf} from '@/models/payment/purposes';
import {useMethodChoice} from '@/models/payment/useMethodChoice';
import {usePayment} from '@/models/payment/usePayment';
import {useBusy} from '@/models/requests/useBusy';
import {useRequest} from '@/models/requests/useRequest';
import {openRoute} from '@/routing/navigate';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showAlert} from '@/utils/feedback/dialogs';
import {showSuccess} from '@/utils/feedback/messages';
import {useOnFocus} from '@/utils/focus/useOnFocus';

/** What differs between the subscription screens. */
export type SubscriptionOptions = {
  /** How an option is paid; undefined if this screen cannot pay with it. */
  wayOf: (option: PaymentOption) => 'card' | 'page' | undefined;
  hasCardField: (option: PaymentOption) => boolean;
  postalCodeEnabled?: boolean;
};

type Selection = {plan: SubscriptionPlan & {price: Numeric}; methods: PaymentOption[]; seen: string};

async function loadPlans() {
  const {all_plans, subscription} = requireData((await Actions.getAllSubscriptions()).data);
  return {plans: all_plans ?? [], subscription: subscription ?? undefined, loadedAt: Date.now()};
}

async function loadSelection(slug: string): Promise<Omit<Selection, 'seen'>> {
  const {status, message, data} = await Actions.selectSpecificSubscriptionPlan([slug]);
  if (status !== 'Success' && message) throw new ApiError('refused', message);
  const plan = requireData(status === 'Success' ? data?.sub_plan : undefined);
  const price = requireData(hasAmount(plan.price) ? plan.price : undefined); // or it could be bought for nothing
  return {plan: {...plan, price}, methods: data?.payment_options ?? []};
}

/** The plans, the user's subscription, and the sheet in which a plan is paid. */
export function useSubscriptions(options: SubscriptionOptions) {
  const {busy, run} = useBusy();
  const list = useRequest(loadPlans, {manual: true});
  const currency = useAppSelector(selectCurrency)?.id;
  const [isRefreshing, setRefreshing] = useState(false);
  /** Outlives the open sheet, which keeps its content while it closes. */
  const [selection, setSelection] = useState<Selection>();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const choice = useMethodChoice();
  const closeSheet = () => setSheetOpen(false);

  const payment = usePayment(planPurpose, {
    onDone() {
      closeSheet();
      void list.reload();
    },
    onPage: (paymentUrl, {option: {title}}) =>
      openRoute('allInOnePayments', {data: {action: 'subscription', paymentUrl, title}}),
  });
  // A hosted page sends the purchase itself, and the user may be back here before that is confirmed.
  // A new currency discards the list.
  useOnFocus(() => void list.reload(), [isPaid(payment.attempt), currency].join());

  function confirm() {
    const {selected: option, getCardToken} = choice;
    const way = option && options.wayOf(option);
    if (!option || !way) return showAlert('', Strings.PLEASE_SELECT_PAYMENT_METHOD, [{text: Strings.OK}]);
    if (!selection) return;
    if (way !== 'card') closeSheet(); // it has the card's field, which is needed again after a refusal
    const {id: planId, slug, price} = selection.plan;
    const press = payment.pay({
      option,
      way,
      cents: cents(price),
      request: {planId, slug, price},
      seen: selection.seen,
      getCardToken,
    });
    void press.then(list.reload); // it shows what was bought on another phone
  }

  return {
    list,
    busy: busy || payment.busy,
    notice: payment.notice,
    isRefreshing,
    async refresh() {
      setRefreshing(true);
      await list.reload();
      setRefreshing(false);
    },

    choosePlan: ({slug}: SubscriptionPlan) =>
      run(async () => {
        const next = await loadSelection(slug);
        choice.select(next.methods.find(method => isSameOption(method, choice.selected)));
        setSelection({...next, seen: termOf(list.data?.subscription)});
        setSheetOpen(true);
      }),

    cancel: ({slug}: UserSubscription) =>
      run(async () => {
        showSuccess((await Actions.cancelSubscriptionPlan([slug], {})).message);
        await list.reload();
      }),

    sheet: {...options, isOpen: isSheetOpen, selection, choice, confirm, close: closeSheet},
  };
}

export type SubscriptionsModel = ReturnType<typeof useSubscriptions>;
