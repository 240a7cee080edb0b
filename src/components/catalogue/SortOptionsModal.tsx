/*
 * Renders a controlled list of radio rows in a bottom sheet and keeps no selection of its own. A
 * press on a row hands the whole option to `onSelect`, and the mark moves only once the parent
 * passes new `selectedIds`. The button below the rows calls `onApply` without arguments, so the
 * parent must already hold the choice by then.
 */
import {Text, View} from 'react-native';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {RadioIcon} from '@/components/RadioIcon';
import {Tap} from '@/components/Tap';
import type {FilterOption} from '@/domain/catalogue/filter';
import {Strings} from '@/languages/strings';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {radius} from '@/theme/tokens';

type Props = {
  isVisible: boolean;
  options: readonly FilterOption[];
  /**
   * The rows show each listed id as checked, so the parent has to keep this to one id or none.
   */
  selectedIds: readonly number[];
  onSelect: (option: FilterOption) => void;
  onClose: () => void;
  onApply: () => void;
};

/** A bottom sheet of sort options. At most one is selected. */
export function SortOptionsModal({isVisible, options, selectedIds, onSelect, onClose, onApply}: Props) {
  const styles = useStyles();
  return (
    <BottomSheetModal
      label={Strings.SORT_MODAL_TITLE}
      isModalVisible={isVisible}
      onBack={onClose}
      mainContainView={() => (
        <View>
          <SheetHeader title={Strings.SORT_MODAL_TITLE} onClose={onClose} />
          {options.map(option => {
            // With `selectedIds` of [3], only the option with id 3 is checked. The icon and the
            // accessibility state share this flag, so they can't disagree.
            const isSelected = selectedIds.includes(option.id);
            return (
              <Tap
                key={option.id}
                onPress={() => onSelect(option)}
                accessibilityRole="radio"
                accessibilityState={{checked: isSelected}}
                style={styles.row}
              >
                <RadioIcon isSelected={isSelected} />
                <Text style={styles.label}>{option.label}</Text>
              </Tap>
            );
          })}
          <IconTextButton
            btnText={Strings.APPLY}
            onPress={onApply}
            marginTop={moderateScaleVertical(12)}
            borderRadius={radius.lg}
            containerStyle={styles.apply}
          />
        </View>
      )}
    />
  );
}

const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), minHeight: 48},
  label: t.type('medium', 14),
  apply: {borderRadius: t.radius.lg},
}));
