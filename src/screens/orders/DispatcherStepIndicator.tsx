import {View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import type {OrderVendor} from '@/domain/order/records';
import {makeStyles} from '@/theme/styles';

const ACROSS = 40;

/** The steps of a delivery, as the dispatcher counts and draws them. What is behind it wears the tenant's colour. */
export function DispatcherStepIndicator({of}: {of: OrderVendor}) {
  const styles = useStyles();
  const {vendor_dispatcher_status: reached = [], dispatcher_status_icons: icons = []} = of;
  const count = Number(of.vendor_dispatcher_status_count) || 0;
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={count}
      aria-valuenow={Math.min(reached.length, count)}
      style={styles.row}
    >
      {Array.from({length: count}, (_, step) => (
        <View key={step} style={[styles.step, step > 0 && styles.grows]}>
          {step > 0 ? <View style={[styles.line, step < reached.length && styles.gone]} /> : null}
          <View style={[styles.circle, step < reached.length && styles.done]}>
            <Picture of={icons[step]} width={ACROSS - 14} height={ACROSS - 14} style={styles.icon} />
          </View>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row'},
  step: {flexDirection: 'row', alignItems: 'center'},
  grows: {flex: 1},
  line: {flex: 1, height: 3, backgroundColor: t.border},
  circle: {
    width: ACROSS,
    height: ACROSS,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ACROSS / 2,
    borderWidth: 3,
    borderColor: t.border,
    backgroundColor: t.surface,
  },
  gone: {backgroundColor: t.primary},
  // The dispatcher's pictures have colours of their own, which a strong ground would swallow.
  done: {borderColor: t.primary, backgroundColor: t.tint},
  icon: {backgroundColor: 'transparent'},
}));
