/*
 * Draws a one-line hint and a search icon inside a single tappable bar, with no text entry or
 * state of its own. A press runs the caller's handler or, if there is none, opens a fixed route.
 */
import {Image, Text, type StyleProp, type ViewStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';

/** A button that looks like a search input and opens the search screen. */
export function SearchShortcutBar({
  placeHolderTxt = Strings.SEARCH_HERE,
  accessibilityLabel = placeHolderTxt || Strings.SEARCH,
  onPress = () => openRoute('SearchProductVendorItem'),
  containerStyle,
}: {
  /**
   * The default replaces only an omitted value. An empty string leaves the bar without a hint, but
   * it is still announced as `Strings.SEARCH`.
   */
  placeHolderTxt?: string;
  /**
   * Its default reads `placeHolderTxt`, which works only because that parameter is destructured
   * before this one. Keep them in this order.
   */
  accessibilityLabel?: string;
  /** Overrides the global search, e.g. to search within the current list. */
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const styles = useStyles();
  return (
    <Tap
      onPress={onPress}
      activeOpacity={0.8}
      accessibilityLabel={accessibilityLabel}
      style={[styles.bar, containerStyle]}
    >
      <Text numberOfLines={1} style={styles.placeholder}>
        {placeHolderTxt}
      </Text>
      <Image source={ImageMap.search1} style={styles.searchIcon} resizeMode="contain" />
    </Tap>
  );
}

/**
 * `flex: 1` makes the hint fill the bar, which pushes the icon to the end and cuts a long hint
 * short instead of letting it push the icon out.
 */
const useStyles = makeStyles(t => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(46),
    borderRadius: t.radius.xl,
    paddingHorizontal: moderateScale(15),
    marginHorizontal: moderateScale(15),
    marginBottom: moderateScale(13),
    backgroundColor: t.surfaceVariant,
  },
  placeholder: {...t.type('regular', 13, t.textMuted), flex: 1},
  searchIcon: {width: 20, height: 20, tintColor: t.textMuted},
}));
