import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {Strings} from '@/languages/strings';
import {readPlace, readPlaceHere} from '@/models/places/readPlace';
import {useNearbyPlaces} from '@/models/places/useNearbyPlaces';
import {usePlaceSearch} from '@/models/places/usePlaceSearch';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {showAlert} from '@/utils/feedback/dialogs';
import {createRequestTracker} from '@/utils/requestTracker';

type Wish = RouteParams['Location'];

/** Finds a place by text, nearby or under the person's feet, and hands it to the screen that needs one. */
export function useLocationScreen(wish: Wish) {
  const [text, setText] = useState('');
  const nearby = useNearbyPlaces();
  const {results, search, clear} = usePlaceSearch(nearby.here);
  const [picks] = useState(createRequestTracker);
  useEffect(() => picks.invalidate, [picks]); // who has left is not fetched back by a slow answer

  return {
    text,
    found: results,
    nearby: nearby.places,
    type(next: string) {
      setText(next);
      void search(next);
    },
    clear() {
      setText('');
      clear();
    },
    async pick({place_id, name}: PlaceResult) {
      Keyboard.dismiss();
      if (!place_id || !name) return showAlert('', Strings.PLACE_ID_NOT_FOUND, [{text: Strings.OK}]);
      const isLatest = picks.start();
      const place = await readPlace(place_id);
      if (place && isLatest()) handOver(place, wish);
    },
    async locate() {
      Keyboard.dismiss();
      const isLatest = picks.start();
      const found = await readPlaceHere();
      if (!found || !isLatest()) return;
      const {place, here} = found;
      setText(place.formatted_address ?? '');
      handOver({...place, geometry: {location: {lat: here.latitude, lng: here.longitude}}}, wish);
    },
  };
}

function handOver({formatted_address = '', geometry}: PlaceResult, wish: Wish) {
  if (!geometry) return;
  const details = {formatted_address, geometry: {location: geometry.location}};
  if (wish.type === 'Pickup') openRoute('pickupLocation', {details, addressType: wish.addressType});
  else openRoute('home', {details});
}
