import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {Strings} from '@/languages/strings';
import {openHome} from '@/models/home/openHome';
import {getDeviceAddress, getDevicePosition} from '@/models/places/currentLocation';
import {fetchPlace} from '@/models/places/fetchPlace';
import {useNearbyPlaces} from '@/models/places/useNearbyPlaces';
import {usePlaceSearch} from '@/models/places/usePlaceSearch';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {showAlert} from '@/utils/feedback/dialogs';
import {createRequestTracker} from '@/utils/requestTracker';

type LocationParams = RouteParams['Location'];

/**
 * Finds a place by search, among nearby places or at the device position, and passes it to the screen that needs it.
 */
export function useLocationScreen(params: LocationParams) {
  const [text, setText] = useState('');
  const nearby = useNearbyPlaces();
  const {results, search, clear} = usePlaceSearch(nearby.position);
  const [tracker] = useState(createRequestTracker);
  useEffect(() => tracker.invalidate, [tracker]); // a late response must not navigate after unmount

  return {
    text,
    results,
    nearby: nearby.places,
    /**
     * Cancels a place that is still loading, because the user has returned to the input. `changeText` can't do this:
     * some keyboards report a change as they close.
     */
    cancelSelection: tracker.invalidate,
    changeText(next: string) {
      setText(next);
      void search(next);
    },
    clear() {
      tracker.invalidate();
      setText('');
      clear();
    },
    async pick({place_id, name}: PlaceResult) {
      Keyboard.dismiss();
      if (!place_id || !name) return showAlert('', Strings.PLACE_ID_NOT_FOUND, [{text: Strings.OK}]);
      const isLatest = tracker.start();
      const place = await fetchPlace(place_id);
      if (place && isLatest()) returnPlace(place, params);
    },
    async locate() {
      Keyboard.dismiss();
      const isLatest = tracker.start();
      const position = await getDevicePosition({userInitiated: true});
      if (!position) return;
      const address = await getDeviceAddress(position);
      if (!isLatest()) return;
      setText(address ?? '');
      const location = {lat: position.latitude, lng: position.longitude};
      returnPlace({formatted_address: address, geometry: {location}}, params);
    },
  };
}

function returnPlace({formatted_address = '', geometry}: PlaceResult, params: LocationParams) {
  if (!geometry) return;
  const details = {formatted_address, geometry: {location: geometry.location}};
  if (params.type === 'Pickup') openRoute('pickupLocation', {details, addressType: params.addressType});
  else openHome({details});
}
