import {Image, Text, View} from 'react-native';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {Picture} from '@/components/pictures/Picture';
import {pictureAt} from '@/components/pictures/pictureAt';
import {Tap} from '@/components/Tap';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {selectLocation, selectPreferences, selectProfile} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {moderateScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** Logos have all shapes: each is shown whole. */
const LOGO = {width: width / 6, height: moderateScale(46)};

/** Whose shop this is, for which place it is shown, and the search. */
export function DashBoardHeaderOne() {
  const styles = useStyles();
  const logo = useAppSelector(state => selectProfile(state)?.logo);
  const byPlace = useAppSelector(state => isSet(selectPreferences(state).is_hyperlocal));
  return (
    <View style={styles.bar}>
      {logo ? (
        <Picture
          of={pictureAt(logo, LOGO.width, LOGO.width)}
          {...LOGO}
          contentFit="contain"
          style={styles.logo}
        />
      ) : null}
      {byPlace ? <Place /> : <View style={styles.space} />}
      <HeaderIcon
        icon={ImageMap.search}
        accessibilityLabel={Strings.SEARCH}
        onPress={() => openRoute('SearchProductVendorItem')}
      />
    </View>
  );
}

function Place() {
  const styles = useStyles();
  const {address} = useAppSelector(selectLocation);
  return (
    <Tap
      accessibilityLabel={address || Strings.LOCATION}
      onPress={() => openRoute('Location', {type: 'Home1'})}
      style={styles.place}
    >
      <Image source={ImageMap.locationSmall} style={styles.pin} resizeMode="contain" />
      <Text numberOfLines={1} style={styles.address}>
        {address}
      </Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    height: moderateScale(60),
    paddingStart: moderateScale(8),
    paddingEnd: moderateScale(6),
  },
  logo: {backgroundColor: 'transparent'},
  space: {flex: 1},
  place: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(7),
    height: 40,
    paddingHorizontal: moderateScale(12),
    borderRadius: 20,
    backgroundColor: t.sunken,
  },
  pin: {width: 15, height: 15, tintColor: t.accent},
  address: {...t.type('medium', 12), flex: 1},
}));
