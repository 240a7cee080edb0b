/*
 * Draws two kinds of subscription card on one shared frame. Card lays out the picture, title, rate
 * and description, and places whatever children it is given below them. SubscriptionPlanCard fills
 * that space with a delivery line and a subscribe button, and CurrentPlanCard with a dated box and
 * a payment button, either of which may be absent. The cards hold no state: the plan, the
 * subscription and the moment to judge dates by come in as props, and presses go back out through
 * callbacks.
 */
import dayjs from 'dayjs';
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Picture} from '@/components/pictures/Picture';
import type {Numeric} from '@/domain/flag';
import {hasAmount} from '@/domain/money';
import {
  isDatePast,
  subscriptionState,
  type SubscriptionPlan,
  type UserSubscription,
} from '@/domain/payment/subscription';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {DATE_LABELS} from '../subscriptions/SubscriptionPlanCard2';

/**
 * Used both as the card's inner padding and in the picture's width, so the two stay in step. With
 * a width of 390, a gutter of 16 and a padding of 12, the picture is 390 - 2 * 28 = 334 wide.
 */
const PADDING = moderateScale(12);

/** A plan on offer. */
export function SubscriptionPlanCard({plan, onPress}: {plan: SubscriptionPlan; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Card plan={plan} rate={[plan.price, plan.frequency]}>
      <View style={styles.row}>
        <Image source={ImageMap.tick2} style={styles.tick} resizeMode="contain" />
        <Text style={[styles.text, styles.grow]}>{Strings.FREE_DELIVERY}</Text>
      </View>
      <GradientButton btnText={Strings.SUBSCRIBE} onPress={onPress} />
    </Card>
  );
}

type CurrentPlanProps = {
  plan: SubscriptionPlan;
  subscription: UserSubscription;
  /**
   * Passed to both the state and the cancellation check, so label, button and verb are judged at
   * the same moment.
   */
  now: number;
  /** Undefined while the tenant offers no plans. */
  onRenew: (() => void) | undefined;
};

/** The user's subscription with its date. Unless it is active, it can be paid again. */
export function CurrentPlanCard({plan, subscription, now, onRenew}: CurrentPlanProps) {
  const styles = useStyles();
  const state = subscriptionState(subscription, now);
  // dayjs(undefined) means the current time, whereas dayjs(null) is invalid. Without the fallback
  // to null, a missing end date would be shown as today.
  const endDate = dayjs(subscription.end_date ?? null);
  const verb = isDatePast(subscription.cancelled_at, now) ? Strings.RENEW : Strings.PAY;
  return (
    <Card plan={plan} rate={[subscription.subscription_amount, subscription.frequency]}>
      {endDate.isValid() ? (
        <View style={[styles.row, styles.dateBox]}>
          <Text style={[styles.text, styles.grow]}>{Strings[DATE_LABELS[state]]}</Text>
          <Text style={styles.date}>{endDate.format('MMMM D, YYYY')}</Text>
        </View>
      ) : null}
      {state !== 'active' && onRenew ? (
        <GradientButton btnText={hasAmount(plan.price) ? `${verb}(${plan.price})` : verb} onPress={onRenew} />
      ) : null}
    </Card>
  );
}

type CardProps = {
  plan: SubscriptionPlan;
  /**
   * Missing parts are dropped before joining with a slash: 10 and 'monthly' give '10/monthly', and
   * 10 with null gives '10'. An amount of 0 is kept, because the filter tests for null and
   * undefined rather than falsiness.
   */
  rate: [amount: Numeric | null | undefined, frequency: string | null | undefined];
  children: ReactNode;
};

function Card({plan, rate, children}: CardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Picture
        source={plan.image}
        width={width - 2 * (gutter + PADDING)}
        height={width / 2}
        style={styles.picture}
      />
      <View style={styles.row}>
        <Text role="heading" style={[styles.title, styles.grow]}>
          {plan.title}
        </Text>
        <Text style={styles.rate}>{rate.filter(part => part !== null && part !== undefined).join('/')}</Text>
      </View>
      <Text style={styles.description}>{plan.description}</Text>
      {children}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  card: {gap: moderateScale(10), padding: PADDING, borderRadius: t.radius.xl, backgroundColor: t.surface},
  picture: {borderRadius: t.radius.md},
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(8)},
  grow: {flex: 1},
  title: t.type('bold', 15),
  rate: t.type('bold', 14, t.accent),
  description: {...t.type('regular', 12, t.textSecondary), lineHeight: textScale(17)},
  tick: {width: 16, height: 16, tintColor: t.success},
  text: t.type('regular', 12),
  dateBox: {padding: PADDING, borderRadius: t.radius.md, backgroundColor: t.surfaceVariant},
  date: t.type('bold', 12),
}));
