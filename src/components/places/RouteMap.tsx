import {useEffect, useRef} from 'react';
import {Image, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {useDirections} from '@/models/places/useDirections';
import {MapView} from '@/platform/map';
import type {MapHandle, Marker} from '@/platform/map/types';
import type {Point} from '@/platform/position/types';
import {ImageMap} from '@/theme/images';
import {useTheme} from '@/theme/theme';

type Props = {
  /** At least two, in driving order. */
  stops: readonly Point[];
  markers: readonly Marker[];
  style?: StyleProp<ViewStyle>;
};

/** A map of the stops and the route between them, with a button that fits the stops into view again. */
export function RouteMap({stops, markers, style}: Props) {
  const {accent} = useTheme();
  const map = useRef<MapHandle>(null);
  const path = useDirections(stops);
  useEffect(() => {
    if (path) map.current?.fitTo(path);
  }, [path]);
  return (
    <View style={style}>
      <MapView
        ref={map}
        initialPoints={stops}
        markers={markers}
        polyline={path && {points: path, colour: accent}}
        style={styles.map}
      />
      <Tap
        accessibilityLabel={Strings.SHOW_ROUTE}
        onPress={() => map.current?.fitTo(stops)}
        hitSlop={8}
        style={styles.button}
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
