/*
 * Lays out one row with the title on the left taking the free width, and a close icon at its end
 * that calls onClose. The caller's style is applied last, so TallSheet can replace the bottom
 * margin through its headerStyle.
 */
import {Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {title: string | undefined; onClose?: () => void; style?: StyleProp<ViewStyle>};

/** A sheet's title and close button. */
export function SheetHeader({title, onClose, style}: Props) {
  // Without a title the text element still renders and stretches, which keeps the close icon at
  // the end of the row. Its heading role is dropped then, so screen readers don't meet an empty
  // heading.
  const styles = useStyles();
  return (
    <View style={[styles.header, style]}>
      <Text role={title ? 'heading' : undefined} numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <HeaderIcon
        icon={ImageMap.crossB}
        onPress={onClose}
        accessibilityLabel={Strings.BACK}
        style={styles.closeButton}
      />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  header: {flexDirection: 'row', alignItems: 'center', marginBottom: moderateScale(8)},
  title: {...t.type('bold', 16), flex: 1},
  closeButton: {marginEnd: -12}, // aligns the icon, rather than its touch area, with the content
}));
