import {Image, Text, type StyleProp, type ViewStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';

/** Looks like a search field and opens the search. */
export function SearchShortcutBar({
  placeHolderTxt = Strings.SEARCH_HERE,
  accessibilityLabel = placeHolderTxt || Strings.SEARCH,
  onPress = () => openRoute('SearchProductVendorItem'),
  containerStyle,
}: {
  placeHolderTxt?: string;
  accessibilityLabel?: string;
  /** For a search that is confined to what the bar stands in. */
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const styles = useStyles();
  return (
    <Tap
      onPress={onPress}
      dim={0.8}
      accessibilityLabel={accessibilityLabel}
      style={[styles.bar, containerStyle]}
    >
      <Text numberOfLines={1} style={styles.prompt}>
        {placeHolderTxt}
      </Text>
      <Image source={ImageMap.search1} style={styles.glass} resizeMode="contain" />
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(46),
    borderRadius: t.radius.xl,
    paddingHorizontal: moderateScale(15),
    marginHorizontal: moderateScale(15),
    marginBottom: moderateScale(13),
    backgroundColor: t.sunken,
  },
  prompt: {...t.type('regular', 13, t.textFaint), flex: 1},
  glass: {width: 20, height: 20, tintColor: t.textFaint},
}));
