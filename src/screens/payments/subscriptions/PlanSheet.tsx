/*
 * Renders the sheet in which a chosen plan is paid, entirely from the sheet part of the
 * subscriptions model. It keeps no state of its own: the method choice, opening, closing and
 * confirming all belong to that model. Content depends on the selection and visibility on isOpen,
 * and the two change separately.
 */
import {Image, ScrollView, Text, View} from 'react-native';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DividerLine} from '@/components/DividerLine';
import {HeaderModal} from '@/components/overlays/HeaderModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {Strings} from '@/languages/strings';
import {halfRow} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {MethodChooser} from '../MethodChooser';
import type {SubscriptionsModel} from './useSubscriptions';

/** Shows the chosen plan with its price, and the ways to pay for it. */
export function PlanSheet({sheet}: Pick<SubscriptionsModel, 'sheet'>) {
  // Has to stay above the early return, because hooks must run in the same order on each render,
  // with or without a selection.
  const styles = useStyles();
  // Nothing is mounted until a plan has been chosen. After that the selection stays while isOpen
  // turns false, so the modal can close with its content still in place.
  if (!sheet.selection) return null;
  const {plan, methods} = sheet.selection;
  // Only the first feature is shown; a missing or empty list leaves out the row with the tick.
  const feature = plan.features?.[0];
  // Price and frequency are joined only where present: 4.9 and 'month' give '4.9/month', and 4.9
  // alone gives '4.9' without a slash. The filter tests for null and undefined, so a price of 0
  // would not be dropped. Without payment methods the pay button is left out and only cancelling
  // remains. Taps handled by a button or option work at once while the keyboard is open, instead
  // of only closing it.
  return (
    <HeaderModal
      label={Strings.SUBSCRIPTION2}
      isVisible={sheet.isOpen}
      onClose={sheet.close}
      mainViewStyle={styles.card}
      topCustomComponent={() => <SheetHeader title={Strings.SUBSCRIPTION2} onClose={sheet.close} />}
      modalMainContent={() => (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
          <View style={styles.plan}>
            <Text style={styles.title}>{plan.title}</Text>
            <Text style={styles.price}>
              {[plan.price, plan.frequency].filter(part => part !== null && part !== undefined).join('/')}
            </Text>
          </View>
          <Text style={styles.heading}>{Strings.FEATURED_INCLUDED}</Text>
          {feature ? (
            <View style={styles.row}>
              <Image source={ImageMap.tick2} style={styles.tick} />
              <Text style={styles.feature}>{feature}</Text>
            </View>
          ) : null}
          <DividerLine />
          <Text style={styles.heading}>{Strings.DEBIT_FROM}</Text>
          <MethodChooser
            options={methods}
            choice={sheet.choice}
            label={({title}) => title}
            hasCardField={sheet.hasCardField}
            postalCodeEnabled={sheet.postalCodeEnabled}
          />
        </ScrollView>
      )}
      modalBottomContent={() => (
        <View style={[styles.row, styles.buttons]}>
          <BorderedButton btnText={Strings.CANCEL} onPress={sheet.close} containerStyle={halfRow} />
          {methods.length ? (
            <GradientButton btnText={Strings.PAY} onPress={sheet.confirm} containerStyle={halfRow} />
          ) : null}
        </View>
      )}
    />
  );
}

/**
 * The buttons style is laid over row in the bottom bar, so it adds only wrapping and the space
 * above.
 */
const useStyles = makeStyles(t => ({
  card: {padding: moderateScale(16), paddingTop: moderateScale(8)},
  body: {gap: moderateScale(10)},
  plan: {
    alignItems: 'flex-start',
    padding: moderateScale(14),
    borderRadius: t.radius.lg,
    backgroundColor: t.tint,
  },
  title: t.type('medium', 13),
  price: t.type('bold', 18, t.accent),
  heading: t.type('medium', 12, t.textSecondary),
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(10)},
  tick: {width: moderateScale(16), height: moderateScale(16), tintColor: t.success, resizeMode: 'contain'},
  feature: {...t.type('regular', 13), flexShrink: 1},
  buttons: {flexWrap: 'wrap', marginTop: moderateScale(16)},
}));
