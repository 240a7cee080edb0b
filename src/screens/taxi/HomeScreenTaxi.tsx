import type {StaticScreenProps} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {Image, Text, View} from 'react-native';
import {placesGeoCoding} from '@/api/places';
import {DottedRail} from '@/components/booking/DottedRail';
import {MapBackButton} from '@/components/booking/MapBackButton';
import {useBookingStyles} from '@/components/booking/styles';
import {taxiMapStyle} from '@/components/booking/taxiMapStyle';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {chekLocationPermission, getCurrentLocationFromApi} from '@/models/places/currentLocation';
import {MapView} from '@/platform/map';
import {STREET_SPAN} from '@/platform/map/region';
import type {MapHandle} from '@/platform/map/types';
import {position} from '@/platform/position';
import type {Point} from '@/platform/position/types';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {selectLayout, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {fill} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {gutter} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {showAlert} from '@/utils/feedback/dialogs';

/** By layout number: 4 is the taxi design. */
const HAS_NO_BACK_BUTTON: Record<string, boolean | undefined> = {4: true};

/**
 * Reads the position twice. The first read fails silently, for example without the permission. Once it has succeeded, a
 * failure of the second read, which is more recent, is shown.
 */
async function locate(): Promise<Point | undefined> {
  const status = await chekLocationPermission();
  if (!status || status === 'goback') return undefined;
  await getCurrentLocationFromApi();
  return position.current({timeout: 20_000, maximumAge: 1000}).catch(() => {
    showAlert('', Strings.POSITION_NOT_FOUND, [{text: Strings.OK}]);
    return undefined;
  });
}

/** Opposite corners of a district around the point. */
const cornersAround = ({latitude, longitude}: Point) =>
  [-0.5, 0.5].map(side => ({latitude: latitude + side * 0.0922, longitude: longitude + side * 0.0421}));

/** A map at the rider's position, with the way into the stops screen. */
export function HomeScreenTaxi({route}: StaticScreenProps<RouteParams['homeScreenTaxi']>) {
  const styles = useStyles();
  const {panel, content, row, flex, caption, text} = useBookingStyles();
  const isSignedIn = useAppSelector(selectSignedIn);
  const hidesBack = useAppSelector(state => HAS_NO_BACK_BUTTON[String(selectLayout(state))]);
  const map = useRef<MapHandle>(null);
  const [here, setHere] = useState<Point>();
  const [formattedAddress, setFormattedAddress] = useState<string>();
  useEffect(() => {
    locate().then(setHere, () => undefined);
  }, []);
  async function lookUpAddress(centre: Point) {
    const address = (await placesGeoCoding(centre))?.results?.[0]?.formatted_address;
    if (address) setFormattedAddress(address);
  }
  const openStops = () => (isSignedIn ? openRoute('addAddress', route.params ?? {}) : openRoute('login'));
  return (
    <ScreenWrapper>
      <View style={styles.map}>
        {here ? (
          <MapView
            ref={map}
            initialPoints={[here]}
            initialSpan={STREET_SPAN}
            onRegionSettled={centre => void lookUpAddress(centre)}
            customStyle={taxiMapStyle()}
            style={fill}
          />
        ) : null}
        <View style={styles.centre}>
          <Image
            source={ImageMap.mapPin2}
            accessible
            role="img"
            aria-label={formattedAddress ?? Strings.LOCATION}
            resizeMode="contain"
            style={styles.pin}
          />
        </View>
        {hidesBack ? null : <MapBackButton />}
        <HeaderIcon
          icon={ImageMap.mapNavigation}
          accessibilityLabel={Strings.USECURRENTLOACTION.trim()}
          onPress={() => here && map.current?.fitTo(cornersAround(here))}
          style={styles.recentre}
          iconStyle={styles.recentreIcon}
        />
      </View>
      <View style={[panel, content, row]}>
        <DottedRail
          start={<Image source={ImageMap.icRedOval} resizeMode="contain" style={styles.icon} />}
          end={<Image source={ImageMap.icLocation1} resizeMode="contain" style={styles.icon} />}
        />
        <View style={flex}>
          {[
            [Strings.PICKUP_LOCATION2, Strings.PICKUP_LOCATION],
            [Strings.DROP_OFF, Strings.DROPOFFLOCATION],
          ].map(([label, prompt], i) => (
            <Tap key={i} onPress={openStops} style={styles.stop}>
              <Text style={caption}>{label}</Text>
              <Text style={text}>{prompt?.trim()}</Text>
            </Tap>
          ))}
        </View>
      </View>
    </ScreenWrapper>
  );
}

const useStyles = makeStyles(t => ({
  map: {flex: 1, marginBottom: -20, backgroundColor: t.surfaceVariant},
  centre: {...fill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  pin: {width: 44, height: 44, marginBottom: 44, tintColor: t.primary},
  recentre: {position: 'absolute', end: gutter, bottom: 36},
  // The image includes its white disc, which a tint would fill.
  recentreIcon: {width: 44, height: 44, tintColor: undefined},
  icon: {width: 18, height: 18, tintColor: t.text},
  stop: {gap: 2, paddingVertical: 10, borderBottomWidth: 1, borderColor: t.border},
}));
