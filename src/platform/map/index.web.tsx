import {Asset} from 'expo-asset';
import leaflet, {type Map as Leaflet} from 'leaflet';
import 'leaflet/dist/leaflet.css';
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {buildSettings} from '@/config';
import {launch} from '../launch';
import type {Point} from '../position/types';
import {regionAround} from './region';
import type {MapView as Contract, Marker} from './types';
import {useDrive} from './useDrive';

const TILES = `${launch.origin ?? buildSettings.mapServices}/maps/tiles/{z}/{x}/{y}`;

const spot = ({latitude, longitude}: Point) => leaflet.latLng(latitude, longitude);

function boundsAround(points: readonly Point[]) {
  const {latitude, longitude, latitudeDelta, longitudeDelta} = regionAround(points);
  return leaflet.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );
}

/** In a page that scrolls the wheel belongs to the page: the map would hold up whoever passes over it. */
const isInPage = (element: Element | null): boolean =>
  element !== null && (getComputedStyle(element).overflowY === 'auto' || isInPage(element.parentElement));

/** A map that can be dragged, on the sandbox's town. */
export const MapView: Contract = ({start, markers = [], line, still = false, ref, style}) => {
  const ground = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Leaflet>();

  const open = useEffectEvent((element: HTMLDivElement) => {
    const moves = !still;
    const opened = leaflet.map(element, {
      zoomControl: false,
      attributionControl: false,
      dragging: moves,
      scrollWheelZoom: moves && !isInPage(element),
      doubleClickZoom: moves,
      touchZoom: moves,
      boxZoom: moves,
      keyboard: moves,
    });
    leaflet.tileLayer(TILES, {maxZoom: 19}).addTo(opened);
    opened.fitBounds(boundsAround(start));
    setMap(opened);
    return opened;
  });
  useEffect(() => {
    if (!ground.current) return;
    const opened = open(ground.current);
    return () => void opened.remove();
  }, []);

  useImperativeHandle(ref, () => ({
    show: points => void map?.flyToBounds(boundsAround(points), {duration: 0.5}),
  }));

  return (
    // Squares are laid from left to right in any language.
    <View style={[styles.map, still && styles.still, style]}>
      <div ref={ground} dir="ltr" style={{width: '100%', height: '100%', zIndex: 0}} />
      {map && line ? <Line map={map} {...line} /> : null}
      {map ? markers.map(({key, ...marker}) => <Pin key={key} map={map} {...marker} />) : null}
    </View>
  );
};

function Line({map, through, colour}: {map: Leaflet; through: readonly Point[]; colour: string}) {
  useEffect(() => {
    const drawn = leaflet
      .polyline(through.map(spot), {color: colour, weight: 3, interactive: false})
      .addTo(map);
    return () => void drawn.remove();
  }, [map, through, colour]);
  return null;
}

function Pin({map, at: place, picture, isPin = false, drives = false}: Omit<Marker, 'key'> & {map: Leaflet}) {
  const {at, heading} = useDrive(place);
  const {latitude, longitude} = drives ? at : place;
  const [pin] = useState(() => leaflet.marker([latitude, longitude], {interactive: false}));

  useEffect(() => {
    pin.addTo(map);
    return () => void pin.remove();
  }, [map, pin]);
  useEffect(() => {
    const {uri, width, height} = Asset.fromModule(picture);
    const [wide, high] = [width ?? 0, height ?? 0];
    const image = document.createElement('img');
    Object.assign(image, {src: uri, width, height});
    image.style.rotate = `${drives ? heading : 0}deg`;
    pin.setIcon(
      leaflet.divIcon({
        html: image,
        className: '',
        iconSize: [wide, high],
        iconAnchor: [wide / 2, isPin ? high : high / 2],
      }),
    );
  }, [pin, picture, isPin, drives, heading]);
  useEffect(() => void pin.setLatLng([latitude, longitude]), [pin, latitude, longitude]);
  return null;
}

const styles = StyleSheet.create({map: {overflow: 'hidden'}, still: {pointerEvents: 'none'}});
