import type {PlaceResult} from '@/domain/place/googlePlace';
import type {Point} from '@/platform/position/types';
import {formatPoint, requestMaps} from './maps';

type PlaceResults = {results?: PlaceResult[]; status?: string};

const formatLocation = ({latitude, longitude}: Point) => `${latitude}, ${longitude}`;

/** Searches places by text, preferring those near the point. */
export const googlePlacesApi = (query: string, near: Point) =>
  requestMaps<PlaceResults>('place/textsearch', {query, location: formatLocation(near)});

/** Searches a complete address. In English, because the result is compared with saved addresses. */
export const findAddress = (query: string, near: Point) =>
  requestMaps<PlaceResults>('place/textsearch', {
    query,
    location: formatLocation(near),
    language: 'en',
  });

export const nearbySearch = (at: Point) =>
  requestMaps<PlaceResults>('place/nearbysearch', {
    location: formatLocation(at),
    types: 'city',
    radius: 5000,
  });

/** Without a list of fields, the tenant is billed for every field group. */
const DETAIL_FIELDS = 'name,geometry,formatted_address,address_components';

/** Always in English, so that saved addresses do not depend on the app's language. */
export const getPlaceDetails = (place_id: string) =>
  requestMaps<{result?: PlaceResult}>('place/details', {place_id, fields: DETAIL_FIELDS, language: 'en'});

/** Reverse geocodes a point. The most precise result comes first. */
export const placesGeoCoding = (point: Point) =>
  requestMaps<PlaceResults>('geocode', {latlng: formatPoint(point), language: 'en'});

export type Prediction = {place_id: string; description: string};

/** Returns autocomplete predictions. Without `near`, the service locates the user by IP address. */
export const predictPlaces = (input: string, near: Point | undefined) =>
  requestMaps<{predictions?: Prediction[]}>('place/autocomplete', {
    input,
    location: near && formatPoint(near),
    radius: near && 50000,
    language: 'en',
  });
