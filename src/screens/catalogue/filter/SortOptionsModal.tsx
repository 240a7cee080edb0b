/*
 * Draws the sort sheet from its props and keeps no state. Tapping a row reports the option through
 * onMark, and the owner answers with a new `marked` list. Nothing takes effect until the button
 * calls onApply.
 */
import {Text, View} from 'react-native';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHead} from '@/components/overlays/SheetHead';
import {RadioMark} from '@/components/RadioMark';
import {Tap} from '@/components/Tap';
import type {FilterOption} from '@/domain/catalogue/filter';
import {Strings} from '@/languages/strings';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  isVisible: boolean;
  options: readonly FilterOption[];
  /**
   * Ids, not options. Rows are checked by membership, so an empty list leaves them all unmarked.
   * No limit of one is enforced here: that is up to whoever handles onMark.
   */
  marked: readonly number[];
  onMark: (option: FilterOption) => void;
  onClose: () => void;
  onApply: () => void;
};

/** A list's orders, of which one or none is marked. */
export function SortOptionsModal({isVisible, options, marked, onMark, onClose, onApply}: Props) {
  const styles = useStyles();
  // Going back and the close control in the head share onClose, so both leave without applying.
  // Hiding the sheet after Apply is the owner's task too, through isVisible.
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onBack={onClose}
      mainContainView={() => (
        <View>
          <SheetHead title={Strings.SORT_MODAL_TITLE} onClose={onClose} />
          {options.map(option => {
            const isMarked = marked.includes(option.id);
            return (
              <Tap
                key={option.id}
                onPress={() => onMark(option)}
                accessibilityRole="radio"
                accessibilityState={{checked: isMarked}}
                style={styles.row}
              >
                <RadioMark isOn={isMarked} />
                <Text style={styles.label}>{option.label}</Text>
              </Tap>
            );
          })}
          <IconTextButton
            btnText={Strings.APPLY}
            onPress={onApply}
            marginTop={moderateScaleVertical(12)}
            borderRadius={13}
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
