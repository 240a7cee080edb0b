import {Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {HeaderIcon} from '../headers/HeaderIcon';

type Props = {title: string; onClose?: () => void; style?: StyleProp<ViewStyle>};

/** What a sheet is for, and the cross that closes it. */
export function SheetHead({title, onClose, style}: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.head, style]}>
      <Text role="heading" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <HeaderIcon
        icon={ImageMap.crossB}
        onPress={onClose}
        accessibilityLabel={Strings.BACK}
        style={styles.cross}
      />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  head: {flexDirection: 'row', alignItems: 'center', marginBottom: moderateScale(8)},
  title: {...t.type('bold', 16), flex: 1},
  cross: {marginEnd: -12}, // it ends where the sheet's content ends, not its touch area
}));
