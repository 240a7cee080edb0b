import {useState} from 'react';
import {placesGeoCoding} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import type {PlaceDetails} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import {useRequest} from '@/models/requests/useRequest';
import type {Point} from '@/platform/position/types';

/** The address nearest to the pin, with the coordinates of the pin itself. */
export type PinnedPlace = PlaceDetails & Pick<PlaceResult, 'address_components' | 'place_id'>;

async function lookUp(point: Point): Promise<{place?: PinnedPlace; error?: string}> {
  const response = await placesGeoCoding(point);
  const {formatted_address, address_components, place_id} = response?.results?.[0] ?? {};
  if (!formatted_address) return {error: response ? Strings.NO_ADDRESS_HERE : Strings.NETWORK_ERROR};
  const geometry = {location: {lat: point.latitude, lng: point.longitude}};
  return {place: {formatted_address, geometry, address_components, place_id}};
}

/** Looks up the address under the pin of a `PinMap` each time the map stops moving. */
export function usePinnedPlace(start: Point) {
  const [centre, setCentre] = useState(start);
  const [isMoving, setMoving] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const {data} = useRequest(() => lookUp(centre), {key: [centre.latitude, centre.longitude, attempt].join()});
  const current = isMoving ? undefined : data;

  return {
    isMoving,
    /** Undefined unless it belongs to the point that is under the pin now. */
    place: current?.place,
    /** Why the point under the pin has no place. */
    error: current?.error,
    retry: () => setAttempt(attempt + 1),
    onRegionChangeStart: () => setMoving(true),
    onRegionSettled(point: Point) {
      setCentre(point);
      setMoving(false);
    },
  };
}

export type PinnedPlaceModel = ReturnType<typeof usePinnedPlace>;
