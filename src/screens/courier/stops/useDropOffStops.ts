/*
 * Joins the stops form, the saved addresses and the place predictions into one model for a screen
 * with a single list of options. `currentKey` ties them together: typed text, suggestions and
 * saved addresses go to the stop it names, so `focus` has to run before a choice for another row.
 * The map is a round trip, in which `pin` sends the row's field name and the place comes back in
 * the params with that name.
 */
import {useEffect, useEffectEvent} from 'react';
import {Keyboard} from 'react-native';
import type {StopFieldName} from '@/domain/booking/routeParams';
import {
  isUnchosen,
  pinnedCourierPlace,
  placeOf,
  savedCourierPlace,
  searchedCourierPlace,
  type Stop,
} from '@/domain/booking/stops';
import type {AddressRecord} from '@/domain/place/records';
import {useStops} from '@/models/booking/useStops';
import {chekLocationPermission} from '@/models/places/currentLocation';
import {useAddressBook} from '@/models/places/useAddressBook';
import {usePredictions} from '@/models/places/usePredictions';
import {useBusy} from '@/models/requests/useBusy';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {useCourierCategoryId} from './useCourierCategoryId';

/** The names of the rows, as the map screen gets and returns them. */
const FIELDS: readonly StopFieldName[] = ['pickUpLocation', 'dropOffLocation', 'dropOffLocationTwo'];

/** The stops of a courier job, each chosen from suggestions, from the saved addresses or on the map. */
export function useDropOffStops(params: RouteParams['multiselectcategory']) {
  const form = useStops({categoryId: useCourierCategoryId(params)});
  const {stops, currentKey} = form;
  const {addresses} = useAddressBook(useBusy().run);
  const suggestions = usePredictions({
    onChangeText: text => form.setText(currentKey, text),
    onPick: details =>
      form.choose(
        currentKey,
        details.then(place => place && searchedCourierPlace(place)),
      ),
  });

  useEffect(() => {
    chekLocationPermission().catch(() => undefined); // the form works without the permission
  }, []);

  const pinned = params?.details;
  // The effect event sees the latest stops, while the effect depends only on `pinned`, so later
  // edits do not apply an old pin again. Without a type the pin goes to the first row, and a pin
  // for a row that does not exist is ignored.
  const applyPin = useEffectEvent(() => {
    const stop = stops[FIELDS.indexOf(params?.type ?? 'pickUpLocation')];
    if (pinned && stop) form.setPlace(stop.key, pinnedCourierPlace(pinned));
  });
  useEffect(() => applyPin(), [pinned]);

  return {
    ...form,
    addresses,
    suggestions,
    canAdd: stops.length < FIELDS.length,
    // Replaces the form's own `remove`, since the form is spread first. It also hides the
    // suggestions, which may belong to the row that goes.
    remove(key: number) {
      suggestions.hide();
      form.remove(key);
    },
    // A stop with a chosen place passes an empty text, so its address is not looked up again.
    focus(stop: Stop) {
      form.setCurrentKey(stop.key);
      void suggestions.suggest(isUnchosen(stop) ? stop.text : '');
    },
    pickSaved(address: AddressRecord) {
      Keyboard.dismiss();
      suggestions.hide();
      form.setPlace(currentKey, savedCourierPlace(address));
    },
    // Index 2 sends `dropOffLocationTwo` with the address type `dropoff`, which index 1 uses too.
    // `near` is the first stop that has a place, whichever row is current.
    pin() {
      Keyboard.dismiss();
      suggestions.hide();
      const row = stops.findIndex(stop => stop.key === currentKey);
      openRoute('SetLocationInMap', {
        type: FIELDS[row],
        addressType: row === 0 ? 'pickup' : 'dropoff',
        near: stops.find(placeOf)?.choice?.place,
      });
    },
    done: () => form.submit(booking => openRoute('ChooseCarTypeAndTime', booking)),
  };
}
