import {Image, Text, type StyleProp, type ViewStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';

/** A pill button that floats over a long menu and opens its category list. */
export function BrowseMenuButton({
  onMenuTap,
  containerStyle,
}: {
  onMenuTap?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const styles = useStyles();
  return (
    <Tap onPress={onMenuTap} activeOpacity={0.8} style={[styles.pill, containerStyle]}>
      <Image source={ImageMap.whiteMenu} style={styles.icon} resizeMode="contain" />
      <Text style={styles.text} numberOfLines={1}>
        {Strings.BROWSE_MENU}
      </Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(44),
    paddingHorizontal: moderateScale(16),
    borderRadius: t.radius.full,
    backgroundColor: t.dark ? t.surfaceVariant : '#1F1F1F',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  icon: {width: moderateScale(14), height: moderateScale(14), marginEnd: moderateScale(8)},
  text: t.type('medium', 13, '#FFFFFF'),
}));
