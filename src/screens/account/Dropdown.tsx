import {Image, Text} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {showActionSheet} from '@/utils/feedback/dialogs';
import {Setting} from './Setting';

type Props<Option> = {
  label: string;
  value: string | undefined;
  options: readonly Option[];
  onSelect: (option: Option) => void;
};

/** Shows the current value and opens an action sheet with the options. */
export function Dropdown<Option extends {label: string}>({label, value, options, onSelect}: Props<Option>) {
  const styles = useStyles();
  async function showOptions() {
    const labels = [...options.map(option => option.label), Strings.CANCEL];
    const selected =
      options[await showActionSheet({title: label, options: labels, cancelIndex: options.length})];
    if (selected) onSelect(selected);
  }
  return (
    <Setting label={label}>
      <Tap onPress={showOptions} accessibilityLabel={`${label}: ${value}`} style={styles.box}>
        <Text numberOfLines={1} style={styles.value}>
          {value}
        </Text>
        <Image source={ImageMap.dropDownSingle} style={styles.arrow} resizeMode="contain" />
      </Tap>
    </Setting>
  );
}

const useStyles = makeStyles(t => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(49),
    paddingHorizontal: moderateScale(14),
    gap: moderateScale(10),
    borderWidth: 1,
    borderRadius: t.radius.lg,
    borderColor: t.border,
  },
  value: {...t.type('medium', 13), flex: 1},
  arrow: {width: 12, height: 12, tintColor: t.textMuted},
}));
