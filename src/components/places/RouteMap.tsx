import {useEffect, useEffectEvent, useRef} from 'react';
import {Image, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import type {Route} from '@/api/directions';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {MapView} from '@/platform/map';
import type {MapHandle, MapProps} from '@/platform/map/types';
import type {Point} from '@/platform/position/types';
import {ImageMap} from '@/theme/images';
import {useTheme} from '@/theme/theme';

type Props = Pick<MapProps, 'markers' | 'sideMargin' | 'customStyle'> & {
  /** At least one. */
  stops: readonly Point[];
  /** From `useDirections`. */
  route: Route | undefined;
  line?: {colour?: string; width?: number};
  /** How much of the map's lower edge a panel covers. */
  coveredHeight?: number;
  style?: StyleProp<ViewStyle>;
};

/** A map of the stops and a route, with a button that fits the stops into view again. */
export function RouteMap({stops, route, line, coveredHeight = 0, style, ...mapProps}: Props) {
  const {primary} = useTheme(); // not the accent, which is pale in dark mode while the map stays light
  const map = useRef<MapHandle>(null);
  const points = route?.points;
  // With the stops, because a driver's route leaves out the pick-up.
  const fitRoute = useEffectEvent((route: readonly Point[]) => map.current?.fitTo([...stops, ...route]));
  useEffect(() => {
    if (points) fitRoute(points);
  }, [points]);
  return (
    <View style={style}>
      <MapView
        {...mapProps}
        ref={map}
        initialPoints={stops}
        polyline={points && {points, colour: primary, ...line}}
        style={styles.map}
      />
      <Tap
        accessibilityLabel={Strings.SHOW_ROUTE}
        onPress={() => map.current?.fitTo(stops)}
        hitSlop={8}
        style={[styles.button, {marginBottom: coveredHeight}]}
      >
        <Image source={ImageMap.mapNavigation} />
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  map: {flex: 1},
  button: {position: 'absolute', bottom: 10, end: 10},
});
