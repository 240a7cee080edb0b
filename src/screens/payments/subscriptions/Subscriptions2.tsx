/*
 * Joins the subscriptions model to the page layout, building the card of the user's own plan and
 * one for each other plan. Presses on the cards go back to the model, which loads a plan into the
 * sheet or cancels.
 */
import {hasCardId} from '@/domain/payment/options';
import {isSubscribedTo, subscriptionState} from '@/domain/payment/subscription';
import {CurrentPlanCard2, SubscriptionPlanCard2} from './SubscriptionPlanCard2';
import {SubscriptionsPage} from './SubscriptionsPage';
import {useSubscriptions, type SubscriptionOptions} from './useSubscriptions';

const cardOrPage: SubscriptionOptions = {
  // Never undefined, so this screen turns down no payment option: what has no card id goes to a
  // hosted page.
  wayOf: option => (hasCardId(option) ? 'card' : 'page'),
  hasCardField: hasCardId,
};

/** The user's subscription above the other plans, paid by card or on a hosted page. */
export function Subscriptions2() {
  const model = useSubscriptions(cardOrPage);
  const {plans = [], subscription, loadedAt = 0} = model.list.data ?? {};
  // The plan sent within the subscription comes first, then a match from the list. With neither,
  // no current card is shown.
  const currentPlan = subscription?.plan ?? plans.find(plan => isSubscribedTo(subscription, plan.id));
  return (
    <SubscriptionsPage
      model={model}
      current={
        subscription && currentPlan ? (
          <CurrentPlanCard2
            plan={currentPlan}
            subscription={subscription}
            state={subscriptionState(subscription, loadedAt)}
            canRenew={plans.length > 0}
            onPay={() => void model.choosePlan(currentPlan)}
            onCancel={() => void model.cancel(subscription)}
          />
        ) : null
      }
      offers={plans
        .filter(plan => !isSubscribedTo(subscription, plan.id))
        .map(plan => (
          <SubscriptionPlanCard2 key={plan.id} plan={plan} onPress={() => void model.choosePlan(plan)} />
        ))}
    />
  );
}
