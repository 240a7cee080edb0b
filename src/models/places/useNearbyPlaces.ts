import {useEffect, useState} from 'react';
import {nearbySearch} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {getDevicePosition} from './currentLocation';

/** The centre of searches until the device position is known. */
const FALLBACK_POSITION = {latitude: 30.7333, longitude: 76.7794};

const MAX_PLACES = 5;

/** Returns the device position and a few nearby places that the user can select without typing. */
export function useNearbyPlaces() {
  const [position, setPosition] = useState(FALLBACK_POSITION);
  const [places, setPlaces] = useState<readonly PlaceResult[]>([]);

  useEffect(() => {
    void (async () => {
      const current = await getDevicePosition();
      if (!current) return;
      setPosition(current);
      setPlaces((await nearbySearch(current))?.results?.slice(0, MAX_PLACES) ?? []);
    })();
  }, []);

  return {position, places};
}
