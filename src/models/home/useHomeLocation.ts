import {useEffect, useEffectEvent, useState} from 'react';
import {Actions} from '@/actions/actions';
import {isSet} from '@/domain/flag';
import {resolveHomeLocation, hasCoordinates, requiresClearingCart} from '@/domain/place/homeLocation';
import type {AddressRecord, HomeLocation, PlaceDetails} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import {offerToClearCart} from '@/models/cart/offerToClearCart';
import {getDeviceAddress, getDevicePosition} from '@/models/places/currentLocation';
import {fetchAddressBook} from '@/models/places/deliveryAddress';
import {useBusy} from '@/models/requests/useBusy';
import type {Point} from '@/platform/position/types';
import {
  selectAddressBook,
  selectCartCount,
  selectLocation,
  selectPreferences,
  selectSignedIn,
} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {keepUnchanged} from '@/utils/keepUnchanged';

/** How long the first launch waits for the device position before loading the home page without a location. */
const POSITION_TIMEOUT_MS = 1000;

/** The location that the user last selected. It outlives the home screen, which signing out replaces. */
let selectedLocation: HomeLocation | undefined;

const isSelected = () => selectLocation(AppStore.getState()) === selectedLocation;

/**
 * Sets the home location: the place that the user selected, otherwise one based on the device position and address
 * book. With `followsDevice`, the address book is ignored and the position is read for every tenant.
 */
export function useHomeLocation(selectedPlace: PlaceDetails | undefined, followsDevice = false) {
  const isHyperlocal = useAppSelector(state => isSet(selectPreferences(state).is_hyperlocal));
  const isSignedIn = useAppSelector(selectSignedIn);
  const hasLocation = useAppSelector(state => hasCoordinates(selectLocation(state)));
  const savedAddresses = useSavedAddresses(isSignedIn && !followsDevice);
  const [devicePosition, setDevicePosition] = useState<Point>();
  const [hasStoppedWaiting, setStoppedWaiting] = useState(false);

  const isNeeded = () => isHyperlocal && !isSelected();

  async function applyPosition(position: Point | undefined) {
    if (position && followsDevice) setDevicePosition(position);
    if (position && isNeeded())
      await adoptPosition(position, followsDevice ? [] : selectAddressBook(AppStore.getState()));
  }

  async function detect() {
    if (followsDevice || isNeeded()) await getDevicePosition().then(applyPosition);
  }

  const applySelection = useEffectEvent(() => {
    if (selectedPlace) void changeLocation(selectedPlace);
  });
  const startDetection = useEffectEvent(() => void detect().then(() => setStoppedWaiting(true)));
  useEffect(() => applySelection(), [selectedPlace]);
  useEffect(() => {
    if (savedAddresses) startDetection();
  }, [savedAddresses, isHyperlocal, isSignedIn]); // signing out may clear the location
  const isReady = !isHyperlocal || hasLocation || hasStoppedWaiting;
  useEffect(() => {
    if (isReady) return;
    const timer = setTimeout(() => setStoppedWaiting(true), POSITION_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isReady]);

  return {isReady, detect, devicePosition};
}

/** Returns undefined while the saved addresses are first loading, and a new array only after one has changed. */
function useSavedAddresses(isEnabled: boolean): readonly AddressRecord[] | undefined {
  const addresses = useAppSelector(
    state => (isEnabled ? selectAddressBook(state) : []),
    (previous, next) => keepUnchanged(previous, next) === previous,
  );
  const [isLoaded, setLoaded] = useState(false);
  const {run} = useBusy();
  useOnFocus(() => {
    if (isEnabled) void run(fetchAddressBook).then(() => setLoaded(true));
  });
  return !isEnabled || addresses.length || isLoaded ? addresses : undefined;
}

/** Stores the coordinates first, so the home page doesn't wait for reverse geocoding. */
async function adoptPosition(position: Point, addressBook: readonly AddressRecord[]) {
  const location = resolveHomeLocation(position, addressBook, selectLocation(AppStore.getState()));
  if (!location) return;
  Actions.locationData(location);
  if (location.address) return;
  const address = await getDeviceAddress(position);
  if (address && selectLocation(AppStore.getState()) === location)
    Actions.locationData({...location, address});
}

/** Switches to the selected place. If that requires clearing the cart, the user must confirm first. */
async function changeLocation({formatted_address: address, geometry}: PlaceDetails) {
  const state = AppStore.getState();
  const current = selectLocation(state);
  // An empty address isn't compared: the device's position may come without one.
  if (address && address === current.address) {
    selectedLocation = current;
    return;
  }
  const location: HomeLocation = {address, latitude: geometry.location.lat, longitude: geometry.location.lng};
  const mustClearCart = requiresClearingCart(current, location) && selectCartCount(state) > 0;
  if (mustClearCart && !(await offerToClearCart(Strings.THIS_WILL_REMOVE_CART, {silent: true}))) return;
  selectedLocation = location;
  Actions.locationData(location);
}
