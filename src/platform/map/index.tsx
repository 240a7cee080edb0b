import {useImperativeHandle, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import RNMapView, {Marker as Pin, Polyline, PROVIDER_GOOGLE} from 'react-native-maps';
import type {Point} from '../position/types';
import {regionAround} from './region';
import type {MapView as Contract, Marker} from './types';
import {useDrive} from './useDrive';

export const MapView: Contract = ({start, markers = [], line, still = false, ref, style}) => {
  const map = useRef<RNMapView>(null);
  const isReady = useRef(false);
  const wanted = useRef<readonly Point[]>(undefined);

  // Fitting the map to its points would end on a doorstep where there is only one.
  const move = () => {
    if (wanted.current) map.current?.animateToRegion(regionAround(wanted.current));
  };
  useImperativeHandle(ref, () => ({
    show(points) {
      wanted.current = points;
      if (isReady.current) move(); // before that the map forgets what it is told
    },
  }));

  const moves = !still;
  return (
    <View style={[style, still && styles.still]}>
      <RNMapView
        ref={map}
        provider={PROVIDER_GOOGLE}
        initialRegion={regionAround(start)}
        onMapReady={() => {
          isReady.current = true;
          move();
        }}
        // On Android a mere picture, which costs far less than a map.
        liteMode={still}
        scrollEnabled={moves}
        zoomEnabled={moves}
        rotateEnabled={moves}
        pitchEnabled={false}
        toolbarEnabled={false}
        style={StyleSheet.absoluteFill}
      >
        {line ? <Polyline coordinates={[...line.through]} strokeColor={line.colour} strokeWidth={3} /> : null}
        {markers.map(({key, ...marker}) =>
          marker.drives ? <Driving key={key} {...marker} /> : <Standing key={key} {...marker} />,
        )}
      </RNMapView>
    </View>
  );
};

// Taps go to whatever the picture lies on. Android's map would take them, whatever it is told itself.
const styles = StyleSheet.create({still: {pointerEvents: 'none'}});

type Props = Omit<Marker, 'key'>;

const Standing = ({at, picture, isPin}: Props) => (
  <Pin coordinate={at} image={picture} anchor={{x: 0.5, y: isPin ? 1 : 0.5}} />
);

function Driving({at: place, picture}: Props) {
  const {at, heading} = useDrive(place);
  return <Pin coordinate={at} rotation={heading} flat image={picture} anchor={{x: 0.5, y: 0.5}} zIndex={1} />;
}
