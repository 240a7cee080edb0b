/*
 * Draws a Google map from its props and accepts one command, `fitTo`. Points and margin go through
 * `regionAround`, which yields a centre and a span, both for the first view and for later moves.
 * Refs hold the map, its readiness and the requested points, so changing them causes no render.
 * Fixed markers are drawn directly, while animated ones re-render themselves as their coordinate
 * advances, without re-rendering the map component.
 */
import {useImperativeHandle, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import RNMapView, {Marker as RNMarker, Polyline, PROVIDER_GOOGLE} from 'react-native-maps';
import type {Point} from '../position/types';
import {regionAround} from './region';
import type {MapViewComponent, Marker} from './types';
import {useAnimatedCoordinate} from './useAnimatedCoordinate';

export const MapView: MapViewComponent = ({
  initialPoints,
  initialSpan,
  onRegionChangeStart,
  onGestureStart,
  onRegionSettled,
  markers = [],
  polyline,
  sideMargin,
  customStyle,
  showsUserLocation,
  isStatic = false,
  ref,
  style,
}) => {
  const map = useRef<RNMapView>(null);
  const isReady = useRef(false);
  // Holds only the latest request. A `fitTo` that comes too early waits here until `onMapReady`
  // replays it, and a second one replaces the first.
  const pointsToFit = useRef<readonly Point[]>(undefined);

  // Not `fitToCoordinates`, which zooms in too far on a single point.
  const animateToPoints = () => {
    if (pointsToFit.current) map.current?.animateToRegion(regionAround(pointsToFit.current, sideMargin));
  };
  useImperativeHandle(ref, () => ({
    fitTo(points) {
      pointsToFit.current = points;
      if (isReady.current) animateToPoints(); // the map ignores commands until it is ready
    },
  }));

  const isInteractive = !isStatic;
  return (
    <View style={[style, isStatic && styles.nonInteractive]}>
      <RNMapView
        ref={map}
        provider={PROVIDER_GOOGLE}
        initialRegion={{...regionAround(initialPoints, sideMargin), ...initialSpan}}
        onRegionChangeStart={(_, {isGesture}) => {
          onRegionChangeStart?.();
          if (isGesture) onGestureStart?.();
        }}
        onRegionChangeComplete={({latitude, longitude}) => onRegionSettled?.({latitude, longitude})}
        onMapReady={() => {
          isReady.current = true;
          // Without an earlier `fitTo` this does nothing, and the initial region stays.
          animateToPoints();
        }}
        // On Android, lite mode renders a bitmap, which is much cheaper than an interactive map.
        liteMode={isStatic}
        scrollEnabled={isInteractive}
        zoomEnabled={isInteractive}
        rotateEnabled={isInteractive}
        pitchEnabled={false}
        toolbarEnabled={false}
        customMapStyle={customStyle}
        showsUserLocation={showsUserLocation}
        showsMyLocationButton={false}
        style={StyleSheet.absoluteFill}
      >
        {polyline ? (
          <Polyline
            coordinates={[...polyline.points]}
            strokeColor={polyline.colour}
            strokeWidth={polyline.width ?? 3}
          />
        ) : null}
        {markers.map(({key, ...marker}) =>
          marker.animated ? <AnimatedMarker key={key} {...marker} /> : <FixedMarker key={key} {...marker} />,
        )}
      </RNMapView>
    </View>
  );
};

// Lets taps through to the parent. On Android the map captures them even with its gestures disabled.
const styles = StyleSheet.create({nonInteractive: {pointerEvents: 'none'}});

type MarkerProps = Omit<Marker, 'key'>;

/**
 * Image and label are two markers on one coordinate, because each needs its own anchor. Anchors
 * are fractions of the marker's size: y 1 puts the bottom edge on the coordinate, so the label
 * stands above it, and y 0 hangs it below.
 */
const FixedMarker = ({coordinate, image, isPin, label, isLabelBelow, callout}: MarkerProps) => (
  <>
    <RNMarker coordinate={coordinate} image={image} anchor={{x: 0.5, y: isPin ? 1 : 0.5}} {...callout} />
    {label ? (
      <RNMarker coordinate={coordinate} anchor={{x: 0.5, y: isLabelBelow ? 0 : 1}} zIndex={2}>
        {label}
      </RNMarker>
    ) : null}
  </>
);

/**
 * `flat` ties the rotation to the map instead of the screen, so the heading stays correct when the
 * user rotates the map.
 */
function AnimatedMarker({coordinate: target, image}: MarkerProps) {
  const {coordinate, heading} = useAnimatedCoordinate(target);
  return (
    <RNMarker
      coordinate={coordinate}
      rotation={heading}
      flat
      image={image}
      anchor={{x: 0.5, y: 0.5}}
      zIndex={1}
    />
  );
}
