/*
 * Draws a delivery's progress as a row of circles joined by lines. The vendor record gives the
 * number of steps, the icons and the list of steps reached, of which only the length matters.
 */
import {View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import type {OrderVendor} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {makeStyles} from '@/theme/styles';

/**
 * The icon gets 40 - 14 = 26. Inside the 3 wide borders 34 are left, so it has 4 free on each
 * side.
 */
const STEP_SIZE = 40;

/** The delivery's progress. The dispatcher supplies the number of steps and their icons. */
export function DispatcherStepIndicator({dispatcherStatus: vendor}: {dispatcherStatus: OrderVendor}) {
  const styles = useStyles();
  const reached = vendor.vendor_dispatcher_status ?? [];
  const icons = vendor.dispatcher_status_icons ?? [];
  // A missing or unreadable count becomes NaN and then 0, which draws no steps; "4" becomes 4.
  const count = Number(vendor.vendor_dispatcher_status_count) || 0;
  // With a count of 4 and 2 steps reached, circles 0 and 1 and the line between them are coloured.
  // Each line belongs to the step after it, so step 0 has none and doesn't stretch, while the
  // others share the remaining width. The reported value is capped at the count, as the reached
  // list may be longer.
  return (
    <View
      role="progressbar"
      aria-label={Strings.ORDER_STATUS}
      aria-valuemin={0}
      aria-valuemax={count}
      aria-valuenow={Math.min(reached.length, count)}
      style={styles.row}
    >
      {Array.from({length: count}, (_, step) => (
        <View key={step} style={[styles.step, step > 0 && styles.flex]}>
          {step > 0 ? <View style={[styles.line, step < reached.length && styles.lineDone]} /> : null}
          <View style={[styles.circle, step < reached.length && styles.circleDone]}>
            <Picture
              source={icons[step]}
              width={STEP_SIZE - 14}
              height={STEP_SIZE - 14}
              style={styles.icon}
            />
          </View>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row'},
  step: {flexDirection: 'row', alignItems: 'center'},
  flex: {flex: 1},
  line: {flex: 1, height: 3, backgroundColor: t.border},
  circle: {
    width: STEP_SIZE,
    height: STEP_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: t.radius.full,
    borderWidth: 3,
    borderColor: t.border,
    backgroundColor: t.surface,
  },
  lineDone: {backgroundColor: t.primary},
  // The icons are multicoloured and would be hard to see on the primary colour.
  circleDone: {borderColor: t.primary, backgroundColor: t.tint},
  icon: {backgroundColor: 'transparent'},
}));
