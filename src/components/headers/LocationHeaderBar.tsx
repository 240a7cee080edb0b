/*
 * Shows a back button and, depending on a preference in the store, a chip with an address. The
 * address comes from the caller rather than the store, and pressing the chip opens the `Location`
 * route.
 */
import {Image, Text, View, type ImageSourcePropType} from 'react-native';
import {isSet} from '@/domain/flag';
import type {HomeLocation} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {moderateScale, StatusBarHeight} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';
import {BackButton} from './HeaderIcon';

/**
 * Only the address is needed, so callers may pass any object that has one. A missing or an empty
 * address shows `Strings.LOCATION` instead.
 */
type Props = {leftIcon?: ImageSourcePropType; location?: Pick<HomeLocation, 'address'>};

/** A header with a back button and, for hyperlocal tenants, the address that the list was loaded for. */
export function LocationHeaderBar({leftIcon, location}: Props) {
  const styles = useStyles();
  // The selector returns the result of `isSet` rather than the preferences, so other changes to
  // them don't render the header again.
  const isHyperlocal = useAppSelector(state => isSet(selectPreferences(state).is_hyperlocal));
  return (
    <View style={styles.bar}>
      <BackButton icon={leftIcon} />
      {isHyperlocal ? (
        <Tap onPress={() => openRoute('Location', {type: 'Home1'})} style={styles.chip}>
          <Image source={ImageMap.redLocation} style={styles.pin} resizeMode="contain" />
          <Text numberOfLines={1} style={styles.address}>
            {location?.address || Strings.LOCATION}
          </Text>
        </Tap>
      ) : null}
    </View>
  );
}

/**
 * The bar has a fixed height, so the address must stay on one line. Both `chip` and `address` may
 * shrink, which cuts a long address off instead of pushing it out of the bar.
 */
const useStyles = makeStyles(t => ({
  bar: {
    height: StatusBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: moderateScale(6),
  },
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginHorizontal: moderateScale(8),
  },
  pin: {width: moderateScale(16), height: moderateScale(16), marginEnd: moderateScale(6)},
  address: {...t.type('regular', 11), flexShrink: 1},
}));
