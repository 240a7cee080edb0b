/*
 * Draws the map in the browser with Leaflet, which manages its own DOM outside React. An effect
 * creates the instance in the container element and stores it in state, and the render that
 * follows attaches the listeners and mounts the overlays. Overlays receive the instance as a prop,
 * and their effects add a layer to it and remove that layer again. Events travel the other way,
 * from Leaflet through effect events to the current callback props.
 */
import {Asset} from 'expo-asset';
import leaflet, {type Map as Leaflet} from 'leaflet';
import 'leaflet/dist/leaflet.css';
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import {StyleSheet, View} from 'react-native';
import {buildSettings} from '@/config';
import {launch} from '../launch';
import {position} from '../position';
import type {Point} from '../position/types';
import {regionAround} from './region';
import type {MapProps, MapViewComponent, Marker} from './types';
import {useAnimatedCoordinate} from './useAnimatedCoordinate';

/**
 * Leaflet fills in `{z}`, `{x}` and `{y}` for each tile. The page's own origin, if set, takes
 * precedence over the configured server.
 */
const TILE_URL = `${launch.origin ?? buildSettings.mapServices}/maps/tiles/{z}/{x}/{y}`;

const toLatLng = ({latitude, longitude}: Point) => leaflet.latLng(latitude, longitude);

/**
 * `span` is spread last, so it replaces the computed deltas but keeps the centre. Half of each
 * delta lies on either side: latitude 10 with a delta of 0.006 gives 9.997 to 10.003.
 */
function boundsAround(points: readonly Point[], sideMargin?: number, span?: MapProps['initialSpan']) {
  const {latitude, longitude, latitudeDelta, longitudeDelta} = {...regionAround(points, sideMargin), ...span};
  return leaflet.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );
}

/** Inside a scroll view the mouse wheel must scroll the page, not zoom the map. */
const isInScrollView = (element: Element | null): boolean =>
  element !== null &&
  (getComputedStyle(element).overflowY === 'auto' || isInScrollView(element.parentElement));

/** A draggable map that uses the sandbox's tiles. */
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
  const container = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Leaflet>();

  // As an effect event it reads the current props without being a dependency, so a changed prop
  // never recreates the map and loses the user's position.
  const createMap = useEffectEvent((element: HTMLDivElement) => {
    const isInteractive = !isStatic;
    const instance = leaflet.map(element, {
      zoomControl: false,
      attributionControl: false,
      dragging: isInteractive,
      scrollWheelZoom: isInteractive && !isInScrollView(element),
      doubleClickZoom: isInteractive,
      touchZoom: isInteractive,
      boxZoom: isInteractive,
      keyboard: isInteractive,
      zoomSnap: 0.25,
    });
    leaflet.tileLayer(TILE_URL, {maxZoom: 19}).addTo(instance);
    // The tiles are images, so a custom style can only be hinted at.
    if (customStyle) instance.getPane('tilePane')?.style.setProperty('filter', 'saturate(0.4)');
    // Leaflet can't convert coordinates to pixels before it has a view. This must therefore come
    // before `setMap`, which lets the labels mount and do just that.
    instance.fitBounds(boundsAround(initialPoints, sideMargin, initialSpan));
    setMap(instance);
    return instance;
  });
  useEffect(() => {
    if (!container.current) return;
    const instance = createMap(container.current);
    // Also releases the element: Leaflet throws if a second map is created in a container that
    // still has one.
    return () => void instance.remove();
  }, []);

  const handleMoveStart = useEffectEvent(() => onRegionChangeStart?.());
  const handleDragStart = useEffectEvent(() => onGestureStart?.());
  const handleMoveEnd = useEffectEvent(({lat, lng}: leaflet.LatLng) =>
    onRegionSettled?.({latitude: lat, longitude: lng}),
  );
  useEffect(() => {
    if (!map) return;
    const listeners = {
      movestart: () => handleMoveStart(),
      dragstart: () => handleDragStart(),
      // After a drag across the date line Leaflet counts on past 180 degrees. `wrap` brings the
      // longitude back into range, so 190 becomes -170.
      moveend: () => handleMoveEnd(map.getCenter().wrap()),
    };
    map.on(listeners);
    return () => void map.off(listeners);
  }, [map]);

  // Without a dependency list the handle is renewed after each render, so `fitTo` sees the current
  // map and margin.
  useImperativeHandle(ref, () => ({
    fitTo(points) {
      map?.flyToBounds(boundsAround(points, sideMargin), {duration: 0.5});
      // Leaflet repositions markers and tiles only when the zoom changes. If a flight between equal zoom levels drops
      // all its frames, they would stay behind.
      map?.once('moveend', () => map.fire('zoom'));
    },
  }));

  return (
    // Tiles are laid out left to right in every language.
    <View style={[styles.map, isStatic && styles.nonInteractive, style]}>
      <div ref={container} dir="ltr" style={{width: '100%', height: '100%', zIndex: 0}} />
      {map && polyline ? <Polyline map={map} {...polyline} /> : null}
      {map && showsUserLocation ? <UserLocation map={map} /> : null}
      {map ? markers.map(({key, ...marker}) => <MapMarker key={key} map={map} {...marker} />) : null}
    </View>
  );
};

function UserLocation({map}: {map: Leaflet}) {
  useEffect(() => {
    const dot = leaflet.circleMarker([0, 0], {
      radius: 7,
      color: '#FFFFFF',
      fillColor: '#1A73E8',
      fillOpacity: 1,
      interactive: false,
    });
    // The position is requested once for each map, so the dot doesn't follow the user afterwards.
    void position.current().then(point => dot.setLatLng(toLatLng(point)));
    dot.addTo(map);
    return () => void dot.remove();
  }, [map]);
  return null;
}

type LabelProps = {map: Leaflet; coordinate: Point; isBelow: boolean; children: ReactNode};

/** Keeps its children centred above or below a coordinate. */
function Label({map, coordinate, isBelow, children}: LabelProps) {
  const subscribe = (onChange: () => void) => {
    map.on('move', onChange);
    return () => void map.off('move', onChange);
  };
  // The snapshot must be a string: React compares snapshots by identity, and a new object each
  // time would make it render endlessly. For a point at 120, 80 with the label above, it is
  // `translate(120px, 80px) translate(-50%, -100%)`. The second part shifts the label by its own
  // size, which centres it and puts its bottom edge on the point.
  const transform = useSyncExternalStore(subscribe, () => {
    const {x, y} = map.latLngToContainerPoint(toLatLng(coordinate));
    return `translate(${x}px, ${y}px) translate(-50%, ${isBelow ? 0 : -100}%)`;
  });
  return (
    <div style={{position: 'absolute', top: 0, left: 0, transform, pointerEvents: 'none'}}>{children}</div>
  );
}

/**
 * A new `points` array replaces the whole layer, even if its contents are equal, so callers should
 * keep the array stable.
 */
function Polyline({map, points, colour, width = 3}: NonNullable<MapProps['polyline']> & {map: Leaflet}) {
  useEffect(() => {
    const layer = leaflet
      .polyline(points.map(toLatLng), {color: colour, weight: width, interactive: false})
      .addTo(map);
    return () => void layer.remove();
  }, [map, points, colour, width]);
  return null;
}

function MapMarker({
  map,
  coordinate: target,
  image,
  isPin = false,
  animated = false,
  label,
  isLabelBelow = false,
  callout,
}: Omit<Marker, 'key'> & {map: Leaflet}) {
  // Hooks can't be conditional, so this runs for fixed markers too. They ignore its result and
  // move to `target` at once.
  const {coordinate, heading} = useAnimatedCoordinate(target);
  const {latitude, longitude} = animated ? coordinate : target;
  // The initialiser runs once, so one Leaflet marker serves for the component's lifetime and the
  // effects below update it in place.
  const [marker] = useState(() =>
    leaflet.marker([latitude, longitude], {interactive: Boolean(callout), keyboard: false}),
  );

  useEffect(() => {
    marker.addTo(map);
    return () => void marker.remove();
  }, [map, marker]);
  // The heading stays the same during one animation, so the icon is rebuilt when a new leg begins
  // and not in each frame. Frames only move the marker.
  useEffect(() => {
    const {uri, width, height} = Asset.fromModule(image);
    // The anchor is measured in pixels from the image's top left corner. A pin of 40 by 60 gets
    // 20, 60, its bottom centre, and any other image of that size gets 20, 30.
    const [iconWidth, iconHeight] = [width ?? 0, height ?? 0];
    const element = document.createElement('img');
    Object.assign(element, {src: uri, width, height, alt: ''});
    element.style.rotate = `${animated ? heading : 0}deg`;
    marker.setIcon(
      leaflet.divIcon({
        html: element,
        className: '',
        iconSize: [iconWidth, iconHeight],
        iconAnchor: [iconWidth / 2, isPin ? iconHeight : iconHeight / 2],
      }),
    );
  }, [marker, image, isPin, animated, heading]);
  // `void` drops the marker that `setLatLng` returns, because React would take a returned value
  // for a cleanup function.
  useEffect(() => void marker.setLatLng([latitude, longitude]), [marker, latitude, longitude]);

  // Joined into a string so that the effect compares text. A new callout object with the same
  // words then doesn't bind the popup again.
  const calloutText = callout && `${callout.title}\n${callout.description}`;
  useEffect(() => {
    if (!calloutText) return;
    // An element, because Leaflet would parse a string as HTML.
    marker.bindPopup(Object.assign(document.createElement('div'), {innerText: calloutText}), {
      closeButton: false,
    });
    return () => void marker.unbindPopup();
  }, [marker, calloutText]);

  return label ? (
    <Label map={map} coordinate={target} isBelow={isLabelBelow}>
      {label}
    </Label>
  ) : null;
}

const styles = StyleSheet.create({map: {overflow: 'hidden'}, nonInteractive: {pointerEvents: 'none'}});
