import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Actions} from '@/actions/actions';
import {isSet} from '@/domain/flag';
import {homePlaceFor, isKnown, leavesCartBehind} from '@/domain/place/homePlace';
import type {HomeLocation, PlaceDetails} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import {
  selectAddressBook,
  selectCartCount,
  selectLocation,
  selectPreferences,
  selectSignedIn,
} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {offerToClearCart} from '@/models/cart/clearCart';
import {readAddressBook} from '@/models/places/deliveryAddress';
import {useBusy} from '@/models/requests/useBusy';
import {addressAt, whereIsPhone} from '@/models/places/currentLocation';

/** How long a first start waits for the phone to find itself before it asks without a place. */
const PATIENCE = 1000;

/** For which place the home page is shown: what the person has `chosen`, else what phone and address book say. */
export function useHomePlace(chosen: PlaceDetails | undefined) {
  const byPlace = useAppSelector(state => isSet(selectPreferences(state).is_hyperlocal));
  const isFound = useAppSelector(state => isKnown(selectLocation(state)));
  const book = useBookKey();
  const isChosen = useRef(false);
  const [isTired, setTired] = useState(false);

  async function find() {
    if (byPlace && !isChosen.current) await findPlace(() => !isChosen.current);
  }

  const take = useEffectEvent(() => {
    if (!chosen) return;
    isChosen.current = true;
    void moveTo(chosen);
  });
  const look = useEffectEvent(() => void find().then(() => setTired(true)));
  useEffect(() => take(), [chosen]);
  useEffect(() => {
    if (book !== undefined) look();
  }, [book, byPlace]);
  const isSettled = !byPlace || isFound || isTired;
  useEffect(() => {
    if (isSettled) return;
    const timer = setTimeout(() => setTired(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isSettled]);

  return {isSettled, find};
}

/** The saved places as one text, which changes only when they do. Nothing while a user's book is still to come. */
function useBookKey(): string | undefined {
  const isSignedIn = useAppSelector(selectSignedIn);
  const places = useAppSelector(state =>
    selectAddressBook(state)
      .map(({id, latitude, longitude}) => [id, latitude, longitude].join())
      .join(' '),
  );
  const [isRead, setRead] = useState(false);
  const {run} = useBusy();
  useOnFocus(() => {
    if (isSignedIn) void run(readAddressBook).then(() => setRead(true));
  });
  return !isSignedIn || places || isRead ? places : undefined;
}

/** Coordinates first: the page need not wait for the name of the street. */
async function findPlace(isWanted: () => boolean) {
  const phone = await whereIsPhone();
  if (!phone || !isWanted()) return;
  const state = AppStore.getState();
  const place = homePlaceFor(phone, selectAddressBook(state), selectLocation(state));
  if (!place) return;
  Actions.locationData(place);
  if (place.address) return;
  const address = await addressAt(phone);
  if (address && selectLocation(AppStore.getState()) === place) Actions.locationData({...place, address});
}

/** To the place that the person has picked, unless that would cost the cart and the cart is dearer. */
async function moveTo({formatted_address: address, geometry}: PlaceDetails) {
  const state = AppStore.getState();
  const known = selectLocation(state);
  if (address === known.address) return;
  const place: HomeLocation = {address, latitude: geometry.location.lat, longitude: geometry.location.lng};
  const costsCart = leavesCartBehind(known, place) && selectCartCount(state) > 0;
  if (costsCart && !(await offerToClearCart(Strings.THIS_WILL_REMOVE_CART, {quietly: true}))) return;
  Actions.locationData(place);
}
