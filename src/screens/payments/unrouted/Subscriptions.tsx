/*
 * Connects the subscription model to the page: useSubscriptions loads the plans and carries out
 * the choice, and the cards here only display its data and call choosePlan. Subscribing and
 * renewing therefore take the same path.
 */
import {isHosted} from '@/domain/payment/options';
import {isSubscribedTo} from '@/domain/payment/subscription';
import {SubscriptionsPage} from '../subscriptions/SubscriptionsPage';
import {useSubscriptions, type SubscriptionOptions} from '../subscriptions/useSubscriptions';
import {CurrentPlanCard, SubscriptionPlanCard} from './SubscriptionPlanCard';

/**
 * An option whose code is not 'stripe' gets no way to pay.
 */
const cardOnly: SubscriptionOptions = {
  wayOf: ({code}) => (code === 'stripe' ? 'card' : undefined),
  hasCardField: option => !isHosted(option),
  postalCodeEnabled: true,
};

/** The user's subscription above all plans, paid by card only. */
export function Subscriptions() {
  const model = useSubscriptions(cardOnly);
  // The defaults apply until data arrives, so the first render has no offers and no current card.
  const {plans = [], subscription, loadedAt = 0} = model.list.data ?? {};
  // Prefers the plan carried by the subscription, then looks it up among the offers. If both fail,
  // no current card is shown.
  const current = subscription?.plan ?? plans.find(({id}) => isSubscribedTo(subscription, id));
  return (
    <SubscriptionsPage
      model={model}
      offers={plans.map(plan => (
        <SubscriptionPlanCard key={plan.id} plan={plan} onPress={() => void model.choosePlan(plan)} />
      ))}
      current={
        subscription && current ? (
          <CurrentPlanCard
            plan={current}
            subscription={subscription}
            now={loadedAt}
            onRenew={plans.length ? () => void model.choosePlan(current) : undefined}
          />
        ) : null
      }
    />
  );
}
