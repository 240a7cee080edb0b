import {useEffect, useState} from 'react';
import {nearbySearch} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {whereIsPhone} from './currentLocation';

/** Searches go around this point while the phone has not said where it is. */
const SOMEWHERE = {latitude: 30.7333, longitude: 76.7794};

const SHOWN = 5;

/** Where the phone is, and a few places around it to pick without typing. */
export function useNearbyPlaces() {
  const [here, setHere] = useState(SOMEWHERE);
  const [places, setPlaces] = useState<readonly PlaceResult[]>([]);

  useEffect(() => {
    void (async () => {
      const found = await whereIsPhone();
      if (!found) return;
      setHere(found);
      setPlaces((await nearbySearch(found))?.results?.slice(0, SHOWN) ?? []);
    })();
  }, []);

  return {here, places};
}
