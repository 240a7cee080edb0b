import {Text, View} from 'react-native';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {Tap} from '@/components/Tap';
import {isSet} from '@/domain/flag';
import {formatDateTime} from '@/languages/formatDateTime';
import {Strings} from '@/languages/strings';
import {selectPreferences, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {halfRow} from '@/theme/common';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {radius} from '@/theme/tokens';
import type {CartContentProps} from '../CartFrame';

/** A longer label would be cut off in half a row on a small phone, as would a date. */
const MAX_HALF_ROW_LABEL = 12;

/** The order's time and PLACE ORDER. Both wait for pending changes, so that the order is the one on screen. */
export function OrderButtons({cart, model}: CartContentProps) {
  const styles = useStyles();
  const isSignedIn = useAppSelector(selectSignedIn);
  const isSchedulingOff = useAppSelector(state => isSet(selectPreferences(state).off_scheduling_at_cart));
  const {times, isLaundry, pickTime} = model.details;
  const {selected: time, earliest} = times.scheduled_date_time;
  // A cart that needs a time, or has one, shows it whatever the tenant's settings.
  const canSchedule = isSignedIn && Boolean(earliest || time || !(isSchedulingOff || isLaundry));
  const isStacked = Boolean(time) || Strings.PLACE_ORDER.length > MAX_HALF_ROW_LABEL;
  const buttonStyle = isStacked ? undefined : halfRow;
  return (
    <>
      {canSchedule && time ? (
        <Tap onPress={() => void model.setSchedule(null)} disabled={model.busy} style={styles.clear}>
          <Text style={styles.clearText}>{Strings.CLEAR_SCHEDULE_DATE}</Text>
        </Tap>
      ) : null}
      {isSet(cart.deliver_status) ? (
        <View style={[styles.buttons, !isStacked && styles.row]}>
          {canSchedule ? (
            <BorderedButton
              btnText={time ? formatDateTime(time) : Strings.SCHEDULE_ORDER}
              onPress={() => pickTime('scheduled_date_time')}
              disabled={model.busy}
              containerStyle={buttonStyle}
              btnStyle={styles.outline}
              textStyle={styles.outlineText}
            />
          ) : null}
          <IconTextButton
            btnText={Strings.PLACE_ORDER}
            onPress={() => void model.checkout.placeOrder()}
            disabled={model.busy}
            placeLoader={model.busy}
            borderRadius={radius.lg}
            containerStyle={buttonStyle}
          />
        </View>
      ) : null}
    </>
  );
}

const useStyles = makeStyles(t => ({
  clear: {alignSelf: 'flex-start', justifyContent: 'center', minHeight: 32},
  clearText: t.type('bold', 12, t.accent),
  buttons: {gap: moderateScale(10)},
  row: {flexDirection: 'row', flexWrap: 'wrap'},
  outline: {borderColor: t.accent},
  outlineText: {...t.type('medium', 12, t.accent), textTransform: 'none'},
}));
