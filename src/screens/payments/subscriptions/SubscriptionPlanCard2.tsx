/*
 * Draws subscription plans as cards with text over a picture. One private card does the layout,
 * and two exported wrappers feed it: one for a plan on offer, the other for the user's own
 * subscription, adding a date line and buttons that depend on its state. Payment and cancelling
 * are left to the callbacks passed in. Prices take their sign from the currency selected in the
 * store, so a change of currency renders the cards again.
 */
import dayjs from 'dayjs';
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import {currencyNumberFormatter, currencySign, hasAmount} from '@/domain/money';
import {
  isSubscribedTo,
  type SubscriptionPlan,
  type SubscriptionState,
  type UserSubscription,
} from '@/domain/payment/subscription';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {fill, halfRow} from '@/theme/common';
import {readableColourOn} from '@/theme/contrast';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale, moderateScaleVertical, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * Used for both the picture's requested height and the least height of the content over it, so
 * change them together.
 */
const MIN_HEIGHT = moderateScaleVertical(166);
const WHITE = '#FFFFFF';

/**
 * Holds keys of Strings rather than texts, so the text is looked up at each render and not fixed
 * when the module loads. The satisfies clause makes the compiler demand a label for each state,
 * while as const keeps the exact keys.
 */
export const DATE_LABELS = {
  active: 'UPCOMING_BILLING_DATE',
  expired: 'EXPIRED_ON',
  ending: 'CANCELS_AT',
  cancelled: 'CANCELLED_AT',
} as const satisfies Record<SubscriptionState, keyof typeof Strings>;

/** The price after a button's label. Empty if the back end sent none. */
const inBrackets = (price: SubscriptionPlan['price'], sign = '') =>
  hasAmount(price) ? ` (${sign}${price})` : '';

/** A plan on offer. */
export function SubscriptionPlanCard2({plan, onPress}: {plan: SubscriptionPlan; onPress: () => void}) {
  // Passes the plan's own price as the amount, as there is no subscription amount to prefer here.
  return <PlanCard plan={plan} amount={plan.price} button={{text: Strings.SUBSCRIBE, onPress}} />;
}

type CurrentPlanProps = {
  plan: SubscriptionPlan;
  subscription: UserSubscription;
  state: SubscriptionState;
  /** A cancelled subscription can be taken up again only while the tenant offers plans. */
  canRenew: boolean;
  /**
   * Serves both the button inside the card, for renewing or paying, and the pay button below an
   * active subscription.
   */
  onPay: () => void;
  onCancel: () => void;
};

/** The user's subscription, with its date and the buttons of its state. */
export function CurrentPlanCard2({plan, subscription, state, canRenew, onPay, onCancel}: CurrentPlanProps) {
  const styles = useStyles();
  const sign = currencySign(useAppSelector(selectCurrency));
  // Active and expired subscriptions get no verb, and so no button inside the card.
  const verb = state === 'cancelled' ? Strings.RENEW : state === 'ending' ? Strings.PAY : undefined;
  // Needs a verb and plans on offer. For a cancelled subscription with a price of 4.9 and the sign
  // $, the text is the renew label followed by ' ($4.9)'; without a usable price it is the label
  // alone.
  const button = verb && canRenew ? {text: verb + inBrackets(plan.price, sign), onPress: onPay} : undefined;
  // The fallback to null matters: dayjs(undefined) means the present moment, whereas dayjs(null)
  // is invalid. Without it a subscription that has no end date would show today's date instead of
  // no date line.
  const endDate = dayjs(subscription.end_date ?? null);
  // The amount stored on the subscription goes before the plan's price, which stands in only if
  // that amount is null or undefined. The buttons below need an active state and also a
  // subscription that matches this plan's id.
  return (
    <>
      <PlanCard plan={plan} amount={subscription.subscription_amount ?? plan.price} button={button}>
        {endDate.isValid() ? (
          <View style={[styles.row, styles.dateLine]}>
            <Text style={styles.text}>{Strings[DATE_LABELS[state]]}</Text>
            <Text style={styles.date}>{endDate.format('MMMM D, YYYY')}</Text>
          </View>
        ) : null}
      </PlanCard>
      {state === 'active' && isSubscribedTo(subscription, plan.id) ? (
        <View style={styles.buttons}>
          <GradientButton
            btnText={Strings.PAYNOW + inBrackets(plan.price)}
            onPress={onPay}
            containerStyle={halfRow}
          />
          <BorderedButton btnText={Strings.CANCEL_SUBSCRIPTION} onPress={onCancel} containerStyle={halfRow} />
        </View>
      ) : null}
    </>
  );
}

type PlanCardProps = {
  plan: SubscriptionPlan;
  amount: SubscriptionPlan['price'];
  /**
   * Required although it may be undefined, so each caller has to decide whether the card has a
   * button.
   */
  button: {text: string; onPress: () => void} | undefined;
  children?: ReactNode;
};

/**
 * An amount that is missing still renders an empty text, because the row spreads its children
 * apart and a lone button would move to the left edge. The button's accessibility label adds the
 * plan's title, which tells apart the otherwise equal buttons of several cards; the tests find
 * them by it.
 */
function PlanCard({plan, amount, button, children}: PlanCardProps) {
  const styles = useStyles();
  const sign = currencySign(useAppSelector(selectCurrency));
  return (
    <View style={styles.card}>
      <Picture source={plan.image} width={width - 2 * gutter} height={MIN_HEIGHT} style={styles.picture} />
      <View style={styles.content}>
        <View style={styles.row}>
          <Text role="heading" style={styles.title}>
            {plan.title}
          </Text>
          <Image source={ImageMap.icBagA} style={styles.bag} />
        </View>
        <Text style={[styles.text, styles.description]}>{plan.description}</Text>
        <View style={styles.row}>
          <Text style={styles.amount}>
            {hasAmount(amount) ? `${sign} ${currencyNumberFormatter(amount)}` : ''}
          </Text>
          {button ? (
            <Tap
              onPress={button.onPress}
              accessibilityLabel={`${button.text}: ${plan.title ?? ''}`}
              style={styles.button}
            >
              <Text style={styles.buttonText}>{button.text}</Text>
            </Tap>
          ) : null}
        </View>
        {children}
      </View>
    </View>
  );
}

/**
 * The content stays in the normal flow and gives the card its height, so a long description makes
 * the card grow and the picture stretches with it. Since the button is white, its text colour is
 * derived from the primary colour against white, not against the scrim.
 */
const useStyles = makeStyles(t => ({
  card: {borderRadius: t.radius.xl, overflow: 'hidden'},
  picture: {...fill, width: '100%', height: '100%'},
  // The scrim keeps white text readable on any picture.
  content: {minHeight: MIN_HEIGHT, gap: 6, padding: moderateScale(16), backgroundColor: 'rgba(0, 0, 0, 0.6)'},
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  title: {...t.type('bold', 18, WHITE), flexShrink: 1},
  bag: {width: moderateScale(22), height: moderateScale(22), tintColor: WHITE, resizeMode: 'contain'},
  text: t.type('regular', 12, WHITE),
  description: {flexGrow: 1, lineHeight: textScale(17)},
  amount: t.type('bold', 22, WHITE),
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: moderateScale(18),
    borderRadius: t.radius.full,
    backgroundColor: WHITE,
  },
  buttonText: t.type('bold', 12, readableColourOn(WHITE, t.primary, {keepHue: true})),
  dateLine: {marginTop: 6, paddingTop: 10, borderTopWidth: 1, borderColor: 'rgba(255, 255, 255, 0.3)'},
  date: t.type('bold', 12, WHITE),
  buttons: {flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(10)},
}));
