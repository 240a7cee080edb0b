import {useEffect, useEffectEvent, useState} from 'react';
import {nearbySearch} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {pointOrFallback} from '@/domain/place/pin';
import type {Point} from '@/platform/position/types';
import {selectLocation} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {getDevicePosition} from './currentLocation';

const MAX_PLACES = 5;

/**
 * Returns the device position and a few nearby places that the user can select without typing. The home location stands
 * in for the position until that is known.
 */
export function useNearbyPlaces(locate: () => Promise<Point | undefined> = getDevicePosition) {
  const [position, setPosition] = useState(() => pointOrFallback(selectLocation(AppStore.getState())));
  const [places, setPlaces] = useState<readonly PlaceResult[]>([]);

  const getPosition = useEffectEvent(() => locate());
  useEffect(() => {
    void (async () => {
      const current = await getPosition();
      if (!current) return;
      setPosition(current);
      setPlaces((await nearbySearch(current))?.results?.slice(0, MAX_PLACES) ?? []);
    })();
  }, []);

  return {position, places};
}
