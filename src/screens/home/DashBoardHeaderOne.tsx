/*
 * Lays out a bar of fixed height whose middle depends on the tenant's hyperlocal preference: a
 * location button, or an empty view with the same flex. It needs no home model, because what
 * varies here is read from the store. The two buttons only open routes; they change no state
 * themselves.
 */
import {Image, Text, View} from 'react-native';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {Tap} from '@/components/Tap';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {selectLocation, selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {TenantLogo} from './TenantLogo';

/** The home header: the tenant's logo, the current location and a search button. */
export function DashBoardHeaderOne() {
  const styles = useStyles();
  const isHyperlocal = useAppSelector(state => isSet(selectPreferences(state).is_hyperlocal));
  return (
    <View style={styles.bar}>
      <TenantLogo />
      {isHyperlocal ? <LocationButton /> : <View style={styles.spacer} />}
      <HeaderIcon
        icon={ImageMap.search}
        accessibilityLabel={Strings.SEARCH}
        onPress={() => openRoute('SearchProductVendorItem')}
      />
    </View>
  );
}

/**
 * An empty address shows the general location label instead, so the button still has text to
 * press. A long address is cut off at one line, since the button's height is fixed at 40.
 */
export function LocationButton() {
  const styles = useStyles();
  const {address} = useAppSelector(selectLocation);
  return (
    <Tap onPress={() => openRoute('Location', {type: 'Home1'})} style={styles.location}>
      <Image source={ImageMap.locationSmall} style={styles.pin} resizeMode="contain" />
      <Text numberOfLines={1} style={styles.address}>
        {address || Strings.LOCATION}
      </Text>
    </Tap>
  );
}

/**
 * The spacer and the location style both have flex: 1, so the search icon stays at the end of the
 * bar with or without the location button.
 */
const useStyles = makeStyles(t => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    height: moderateScale(60),
    paddingStart: moderateScale(8),
    paddingEnd: moderateScale(6),
  },
  spacer: {flex: 1},
  location: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(7),
    height: 40,
    paddingHorizontal: moderateScale(12),
    borderRadius: t.radius.full,
    backgroundColor: t.surfaceVariant,
  },
  pin: {width: 15, height: 15, tintColor: t.accent},
  address: {...t.type('medium', 12), flex: 1},
}));
