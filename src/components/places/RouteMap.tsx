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
  /** Two or more, in the order in which they are driven to. */
  stops: readonly Point[];
  markers: readonly Marker[];
  style?: StyleProp<ViewStyle>;
};

/** Stops on a map with the streets between them, and a button that brings them back into sight. */
export function RouteMap({stops, markers, style}: Props) {
  const {accent} = useTheme();
  const map = useRef<MapHandle>(null);
  const way = useDirections(stops);
  useEffect(() => {
    if (way) map.current?.show(way);
  }, [way]);
  return (
    <View style={style}>
      <MapView
        ref={map}
        start={stops}
        markers={markers}
        line={way && {through: way, colour: accent}}
        style={styles.map}
      />
      <Tap
        accessibilityLabel={Strings.SHOW_ROUTE}
        onPress={() => map.current?.show(stops)}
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
