/*
 * Draws the home header from the shared home model and the store. During loading it shows only a
 * pair of skeleton bars; after that come a bar and a row of tabs. The middle of the bar is a
 * location button if the tenant's hyperlocal preference is set, and otherwise an empty view. A
 * chosen tab goes to the model's selcetedToggle, and a loader modal is mounted for as long as the
 * model reports a mode change.
 */
import {Image, Text, View} from 'react-native';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {AnimatedLoaderModal} from '@/components/loaders/AnimatedLoaderModal';
import {RowPairSkeleton} from '@/components/skeletons/RowPairSkeleton';
import {Tap} from '@/components/Tap';
import {isSet} from '@/domain/flag';
import type {HomeLocation} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import type {HomeModel} from '@/models/home/useHome';
import {openRoute} from '@/routing/navigate';
import {selectLocation, selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {LoaderAnimations} from '@/theme/animations';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {IconServiceModeTabs} from './IconServiceModeTabs';
import {TenantLogo} from './TenantLogo';

const SKELETON_BAR_HEIGHT = moderateScaleVertical(20);

/** The third design's home header: logo, location and search above the service mode tabs. */
export function DashBoardHeaderFive({home}: {home: HomeModel}) {
  const styles = useStyles();
  const isHyperlocal = useAppSelector(state => isSet(selectPreferences(state).is_hyperlocal));
  // The early return must stay below the hooks, because React needs the same hooks to run on each
  // render. Until loading ends the bar isn't mounted, so neither search nor the location can be
  // opened from it.
  if (home.isLoading) {
    return (
      <RowPairSkeleton
        heightLeft={SKELETON_BAR_HEIGHT}
        heightRight={SKELETON_BAR_HEIGHT}
        viewStyles={styles.skeleton}
      />
    );
  }
  return (
    <View style={styles.header}>
      <View style={styles.bar}>
        <TenantLogo />
        {isHyperlocal ? <SavedLocationButton /> : <View style={styles.details} />}
        <HeaderIcon
          icon={ImageMap.search1}
          accessibilityLabel={Strings.SEARCH}
          onPress={() => openRoute('SearchProductVendorItem')}
          style={styles.search}
          iconStyle={styles.icon}
        />
      </View>
      <IconServiceModeTabs modes={home.modes} mode={home.mode} onSelect={home.selcetedToggle} />
      {home.isChangingMode ? (
        <AnimatedLoaderModal
          visible
          source={LoaderAnimations.loaderOne}
          loaderTitle={Strings.LOADING}
          animationStyle={styles.loader}
        />
      ) : null}
    </View>
  );
}

/** Shows the address with its kind, e.g. "Home". */
function SavedLocationButton() {
  const styles = useStyles();
  // The button reads the location itself, so the header passes it nothing. An empty address is
  // replaced by the general location label through ||, which ?? wouldn't do for an empty string.
  const location = useAppSelector(selectLocation);
  const kind = addressKind(location);
  return (
    <Tap onPress={() => openRoute('Location', {type: 'Home1'})} activeOpacity={1} style={styles.location}>
      <Image source={ImageMap.redLocation} style={styles.icon} resizeMode="contain" />
      <View style={styles.details}>
        {kind ? (
          <Text numberOfLines={1} style={styles.kind}>
            {kind}
          </Text>
        ) : null}
        <Text numberOfLines={1} style={styles.address}>
          {location.address || Strings.LOCATION}
        </Text>
      </View>
    </Tap>
  );
}

/** Only a location from the address book has a kind. */
function addressKind({type, type_name}: HomeLocation): string | undefined {
  // A missing type becomes NaN and a zero stays 0. Both are falsy, so the caller gets undefined
  // and leaves out the line above the address.
  if (!Number(type)) return undefined;
  // Type 3 brings its own name: type 3 with type_name "Gym" gives "Gym", and with an empty name
  // the unknown label. Type 2 gives the work label, and other nonzero numbers, such as 1 or 4, end
  // at the home label.
  if (Number(type) === 3) return type_name || Strings.UNKNOWN;
  return Number(type) === 2 ? Strings.WORK : Strings.HOME_1;
}

/**
 * The details style serves both the text column beside the pin and the empty view that replaces
 * the location button. Its flex: 1 takes up the free width, which keeps the search icon at the end
 * of the bar.
 */
const useStyles = makeStyles(t => ({
  header: {borderBottomWidth: 1, borderColor: t.border},
  skeleton: {marginVertical: moderateScaleVertical(20)},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    minHeight: moderateScale(60),
    paddingStart: moderateScale(8),
    paddingEnd: gutter,
  },
  location: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: moderateScale(7), minHeight: 44},
  icon: {width: 20, height: 20, tintColor: t.accent},
  details: {flex: 1, gap: 1},
  kind: t.type('bold', 13, t.accent),
  address: t.type('regular', 11, t.textSecondary),
  search: {marginStart: moderateScale(6), borderRadius: t.radius.full, backgroundColor: t.tint},
  loader: {width: moderateScale(40), height: moderateScaleVertical(40)},
}));
