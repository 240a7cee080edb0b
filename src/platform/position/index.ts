import * as Location from 'expo-location';
import {withTimeLimit} from '@/utils/withTimeout';
import type {Position} from './types';

const GEOCODER_TIMEOUT_MS = 5000;

/** Rejects positions that come from a mobile network's cell and can be kilometres off. */
const CACHED_ACCURACY_METRES = 100;

export const position: Position = {
  async current({timeout = 15000, maximumAge = 10000} = {}) {
    const cached = await Location.getLastKnownPositionAsync({
      maxAge: maximumAge,
      requiredAccuracy: CACHED_ACCURACY_METRES,
    });
    const {coords} =
      cached ??
      (await withTimeLimit(timeout, Location.getCurrentPositionAsync({accuracy: Location.Accuracy.High})));
    return {latitude: coords.latitude, longitude: coords.longitude};
  },
  async addressAt(point) {
    const [place] = await withTimeLimit(GEOCODER_TIMEOUT_MS, Location.reverseGeocodeAsync(point));
    if (!place) return undefined;
    // Only Android formats the address. On iOS, `name` is the street with its house number.
    const town = [place.postalCode, place.city].filter(Boolean).join(' ');
    const parts = [place.name ?? place.street, town, place.country].filter(Boolean);
    return place.formattedAddress || parts.join(', ') || undefined;
  },
};
