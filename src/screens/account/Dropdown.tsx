import {Image, Text} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {pickAction} from '@/utils/feedback/dialogs';
import {Setting} from './Setting';

type Props<Option> = {
  caption: string;
  chosen: string | undefined;
  options: readonly Option[];
  onChoose: (option: Option) => void;
};

/** Shows what is chosen, and all there is to choose from when it is tapped. */
export function Dropdown<Option extends {label: string}>({
  caption,
  chosen,
  options,
  onChoose,
}: Props<Option>) {
  const styles = useStyles();
  async function choose() {
    const labels = [...options.map(({label}) => label), Strings.CANCEL];
    const option = options[await pickAction({title: caption, options: labels, cancelIndex: options.length})];
    if (option) onChoose(option);
  }
  return (
    <Setting caption={caption}>
      <Tap onPress={choose} accessibilityLabel={`${caption}: ${chosen}`} style={styles.box}>
        <Text numberOfLines={1} style={styles.chosen}>
          {chosen}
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
  chosen: {...t.type('medium', 13), flex: 1},
  arrow: {width: 12, height: 12, tintColor: t.textFaint},
}));
