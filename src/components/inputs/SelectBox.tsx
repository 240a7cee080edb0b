/*
 * Turns a tap into a choice: it opens a sheet with the options' labels, waits for the index of the
 * answer and passes the option at that index to `onSelect`. The choice isn't stored here, so the
 * box changes only when the caller passes a new `value`.
 */
import {Image, Text} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {showActionSheet} from '@/utils/feedback/dialogs';

export type SelectBoxProps<Option> = {
  /** Also shown in the box until there is a value. */
  label: string;
  /**
   * Shown as it is and not looked up among the options, so pass display text and not an id. An
   * empty string counts as no value.
   */
  value: string | undefined;
  options: readonly Option[];
  onSelect: (option: Option) => void;
};

/** Shows the current value and opens an action sheet with the options. */
export function SelectBox<Option extends {label: string}>({
  label,
  value,
  options,
  onSelect,
}: SelectBoxProps<Option>) {
  const styles = useStyles();
  async function showOptions() {
    // Cancel has to come last, so that an index in the sheet is also an index in `options`. With
    // three options it has index 3, one past their end, so the lookup below gives undefined and
    // `onSelect` isn't called.
    const labels = [...options.map(option => option.label), Strings.CANCEL];
    const title = options.length ? label : Strings.NODATAFOUND;
    const selected = options[await showActionSheet({title, options: labels, cancelIndex: options.length})];
    if (selected) onSelect(selected);
  }
  // The accessibility label names the field as well as its value, for example 'Size: Large', where
  // the box itself shows only 'Large'.
  return (
    <Tap onPress={showOptions} accessibilityLabel={value ? `${label}: ${value}` : label} style={styles.box}>
      <Text numberOfLines={1} style={[styles.value, !value && styles.placeholder]}>
        {value || label}
      </Text>
      <Image source={ImageMap.dropDownSingle} style={styles.arrow} resizeMode="contain" />
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(49),
    paddingHorizontal: 10,
    gap: moderateScale(10),
    borderWidth: 1,
    borderRadius: t.radius.lg,
    borderColor: t.border,
  },
  value: {...t.type('medium', 13), flex: 1},
  placeholder: {color: t.textMuted},
  arrow: {width: 12, height: 12, tintColor: t.textMuted},
}));
