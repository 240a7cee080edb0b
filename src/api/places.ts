import type {PlaceResult} from '@/domain/place/googlePlace';
import type {Point} from '@/platform/position/types';
import {requestMaps} from './maps';

type Found = {results?: PlaceResult[]};

/** Latitude, comma, blank, longitude. */
const locationText = ({latitude, longitude}: Point) => `${latitude}, ${longitude}`;

/** Places that fit a text, those near the point first. */
export const googlePlacesApi = (query: string, near: Point) =>
  requestMaps<Found>('place/textsearch', {query, location: locationText(near)});

export const nearbySearch = (at: Point) =>
  requestMaps<Found>('place/nearbysearch', {location: locationText(at), types: 'city', radius: 5000});

/** Addresses go to the back end in one language, whatever the app speaks. */
export const getPlaceDetails = (place_id: string) =>
  requestMaps<{result?: PlaceResult}>('place/details', {place_id, language: 'en'});

/** What stands at a point, the most exact first. */
export const placesGeoCoding = ({latitude, longitude}: Point) =>
  requestMaps<Found>('geocode', {latlng: `${latitude},${longitude}`, language: 'en'});

export type Prediction = {place_id: string; description: string};

/** What somebody who types an address may mean. Without a point the service goes by the phone's network. */
export const predictPlaces = (input: string, near: Point | undefined) =>
  requestMaps<{predictions?: Prediction[]}>('place/autocomplete', {
    input,
    location: near && `${near.latitude},${near.longitude}`,
    radius: near && 50000,
    language: 'en',
  });
