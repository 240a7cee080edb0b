/*
 * Draws one bordered box per payment option, holding a radio row and, for the selected option, an
 * optional card below it. The list keeps no state: a press reports the option through onPress, and
 * the mark moves once the parent passes a new selected value.
 */
import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {isSameOption, optionLabel} from '@/domain/payment/options';
import type {PaymentOption} from '@/domain/payment/records';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {RadioIcon} from '../RadioIcon';
import {Tap} from '../Tap';

type Props = {
  /**
   * Rows are keyed by id, so ids must be unique within the list.
   */
  options: readonly PaymentOption[];
  selected?: PaymentOption;
  /**
   * Also called when the row that is already selected is pressed.
   */
  onPress: (option: PaymentOption) => void;
  /** By default the translated title. */
  label?: (option: PaymentOption) => string;
  /** What to show under the selected row. */
  renderCard?: (option: PaymentOption) => ReactNode;
};

/** The rows of every payment method picker. */
export function PaymentMethodList({options, selected, onPress, label, renderCard}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.list}>
      {options.map(option => {
        // Compared through isSameOption rather than by reference, so the parent may hold a
        // different object than the one in the list.
        const isSelected = isSameOption(option, selected);
        // renderCard runs for a selected option only. If it returns null, the wrapper is skipped
        // too, so no empty margin appears under the row. The card sits beside the Tap, not inside
        // it, so touching its contents doesn't select the row again.
        const card = isSelected ? renderCard?.(option) : null;
        return (
          <View key={option.id} style={[styles.option, isSelected && styles.selected]}>
            <Tap
              onPress={() => onPress(option)}
              accessibilityRole="radio"
              accessibilityState={{checked: isSelected}}
              style={styles.row}
            >
              <RadioIcon isSelected={isSelected} />
              <Text style={styles.title}>{(label ?? optionLabel)(option)}</Text>
            </Tap>
            {card ? <View style={styles.card}>{card}</View> : null}
          </View>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  list: {gap: moderateScaleVertical(10)},
  option: {
    paddingHorizontal: moderateScale(14),
    borderWidth: 1,
    borderColor: t.border,
    borderRadius: t.radius.lg,
    backgroundColor: t.surface,
  },
  selected: {borderColor: t.accent},
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), minHeight: 56},
  card: {marginBottom: moderateScaleVertical(14)},
  title: {...t.type('bold', 13), flex: 1},
}));
