/*
 * Combines the stop form, the nearby places and the search into one model for the ride screen.
 * Stops are addressed by key, and the current key decides which one receives a place picked from
 * the list. Choosing on the map leaves the screen, and the result comes back as a new
 * `prefillAdress` param, which an effect writes to the stop that asked for it.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {Keyboard} from 'react-native';
import {placesGeoCoding} from '@/api/places';
import type {AddaddressParams} from '@/domain/booking/routeParams';
import {isUnchosen, ridePlace, type Stop, type StopPlace} from '@/domain/booking/stops';
import {isSet} from '@/domain/flag';
import type {PlaceResult} from '@/domain/place/googlePlace';
import type {PinnedStop} from '@/domain/place/pin';
import {Strings} from '@/languages/strings';
import {PICK_UP_KEY, useStops} from '@/models/booking/useStops';
import {chekLocationPermission, getCurrentLocationFromApi} from '@/models/places/currentLocation';
import {fetchPlace} from '@/models/places/fetchPlace';
import {useNearbyPlaces} from '@/models/places/useNearbyPlaces';
import {usePlaceSearch} from '@/models/places/usePlaceSearch';
import {openRoute} from '@/routing/navigate';
import {selectCategories, selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showAlert} from '@/utils/feedback/dialogs';

const MAX_STOPS = 6;

const prefilledPlace = ({address, latitude, longitude}: PinnedStop): StopPlace => ({
  address,
  latitude,
  longitude,
});

/** The stops of a ride, each chosen from a search, from the places nearby or on the map. */
export function useRideStops({data, cat, datetime, pickUpTimeType, prefillAdress}: AddaddressParams) {
  // The taxi home passes no category if the user was faster than its data.
  const firstCategoryId = useAppSelector(state => selectCategories(state)[0]?.id);
  const form = useStops({
    categoryId: data?.id ?? cat?.id ?? firstCategoryId,
    pickUp: prefillAdress && prefilledPlace(prefillAdress),
    sendsPickUp: useAppSelector(state => isSet(selectPreferences(state).pickup_delivery_service_area)),
    sendsText: true,
    needsFirstDropOff: true,
  });

  // Gives the nearby search its position. A refused permission or a failed request yields
  // undefined instead of a rejection.
  async function locate() {
    const status = await chekLocationPermission().catch(() => undefined);
    if (status !== 'granted') return undefined;
    const point = await getCurrentLocationFromApi().catch(() => undefined);
    // Skipped if the params already supply a place. The address lookup isn't awaited, so the
    // nearby places don't wait for it.
    if (point && !prefillAdress) {
      void placesGeoCoding(point).then(response => {
        const address = response?.results?.[0]?.formatted_address;
        if (address) form.prefillPickUp({...point, address});
      });
    }
    return point;
  }
  const nearby = useNearbyPlaces(locate);
  const search = usePlaceSearch(nearby.position);

  // Not the current row: on the way back, the system may restore the focus to another input.
  const pinnedKey = useRef<number>(undefined);
  // An effect event reads the latest form and search without making them dependencies, so a pin is
  // applied when the param changes and not again after each edit.
  const applyPin = useEffectEvent(() => {
    // On the first run no row has asked for a pin yet, and `useStops` has already received the
    // place as the pick-up.
    if (!prefillAdress || pinnedKey.current === undefined) return;
    form.setPlace(pinnedKey.current, prefilledPlace(prefillAdress));
    search.clear();
  });
  useEffect(() => applyPin(), [prefillAdress]);

  return {
    ...form,
    results: search.results,
    nearby: nearby.places,
    focus(stop: Stop) {
      form.setCurrentKey(stop.key);
      if (isUnchosen(stop)) void search.search(stop.text);
    },
    changeText(key: number, text: string) {
      form.setText(key, text);
      // Text of only spaces clears the results instead of starting a search.
      if (text.trim()) void search.search(text);
      else search.clear();
    },
    pick({place_id, name}: PlaceResult) {
      if (!place_id || !name) return showAlert('', Strings.PLACE_ID_NOT_FOUND, [{text: Strings.OK}]);
      // The details are handed over as a promise together with the name, so the list is cleared
      // without waiting for the response.
      const details = fetchPlace(place_id).then(place => place && ridePlace(place));
      form.choose(form.currentKey, details, name);
      search.clear();
    },
    pin({key, choice}: Stop) {
      Keyboard.dismiss();
      form.setCurrentKey(key);
      pinnedKey.current = key;
      // The map opens at the stop's own place, else at the pick-up, else at the nearby position. A
      // new third stop therefore starts at the pick-up if that is chosen.
      const {latitude, longitude} = choice?.place ?? form.stops[0]?.choice?.place ?? nearby.position;
      openRoute('pinAddressOnMap', {
        task_id: key === PICK_UP_KEY ? 1 : 2,
        pickUpLocationLatLng: {latitude, longitude},
      });
    },
    canAdd: form.stops.length < MAX_STOPS,
    // `add` runs only if `requirePlaces` returns a truthy value.
    add: () => form.requirePlaces() && form.add(),
    remove(key: number) {
      search.clear();
      form.remove(key);
    },
    // An empty `pickUpTimeType` also falls back to the one in `data`, because of `||`.
    done: () =>
      form.submit(params =>
        openRoute('ChooseCarTypeAndTimeTaxi', {
          ...params,
          pickup_taxi: data?.pickup_taxi,
          datetime,
          pickUpTimeType: pickUpTimeType || data?.pickUpTimeType,
        }),
      ),
  };
}
