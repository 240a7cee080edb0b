/*
 * Extends the shared home model with what starts a ride. The handlers for booking pass through
 * ifSignedIn, which sends a guest to log in instead. The picked date is kept here, because
 * whereTo, startFrom and the delayed set all build their route parameters from it in openStops.
 */
import {useEffect, useRef, useState} from 'react';
import {Actions} from '@/actions/actions';
import {rideDateTime} from '@/domain/booking/pickUpTime';
import type {AddaddressParams} from '@/domain/booking/routeParams';
import {isSet} from '@/domain/flag';
import type {HomeBanner} from '@/domain/home/records';
import {hasCoordinates} from '@/domain/place/homeLocation';
import {pointOrFallback} from '@/domain/place/pin';
import {emptyLocation, type AddressRecord, type PlaceDetails} from '@/domain/place/records';
import {useHome, type HomeOptions} from '@/models/home/useHome';
import {useAddressBook} from '@/models/places/useAddressBook';
import {useBusy} from '@/models/requests/useBusy';
import {taxiBannerTarget} from '@/routing/homeTargets';
import {openRoute, openTarget} from '@/routing/navigate';
import {selectLocation, selectPreferences, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useOnFocus} from '@/utils/focus/useOnFocus';

const HOME_OPTIONS: HomeOptions = {tapSource: 'taxiHome', followsDevice: true, skipsPendingOrders: true};

/** How long the loader shows between closing the time picker and opening the stops screen. */
const SET_DELAY_MS = 2000;

/** The taxi home: the shared home model, plus the saved places, the pick-up time and the actions that start a booking. */
export function useTaxiHome(selectedPlace: PlaceDetails | undefined) {
  const home = useHome(selectedPlace, HOME_OPTIONS);
  const isSignedIn = useAppSelector(selectSignedIn);
  const location = useAppSelector(selectLocation);
  const addressBook = useAddressBook(useBusy().run);
  const [isPickerOpen, setPickerOpen] = useState(false);
  /** The time that the wheel was turned to. */
  const [date, setDate] = useState<Date>();
  const [isWaiting, setWaiting] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Each visit starts without a picked time. Leaving the screen cancels the pending timer, so the
  // stops screen does not open over another one; the cancelled callback can then no longer clear
  // isWaiting, which is why the next focus does.
  useOnFocus(() => {
    setDate(undefined);
    setWaiting(false);
    return () => clearTimeout(timer.current);
  });

  // The tenant may have been hyperlocal when the location was stored.
  const isHyperlocal = useAppSelector(state => isSet(selectPreferences(state).is_hyperlocal));
  // Waits until the home has loaded. The effect depends on this flag and not on the location
  // itself, so it runs when the flag changes and not for every new location.
  const hasUnusedLocation = !isHyperlocal && !home.isLoading && hasCoordinates(location);
  useEffect(() => {
    if (hasUnusedLocation) Actions.locationData(emptyLocation);
  }, [hasUnusedLocation]);

  const cat = home.data.categories?.[0];
  const ifSignedIn = (action: () => void) => (isSignedIn ? action() : openRoute('login'));
  // Values in params win over the defaults because they are spread last: {pickUpTimeType: ''}
  // replaces 'now'.
  const openStops = (params?: AddaddressParams) =>
    ifSignedIn(() =>
      openRoute('addAddress', {cat, datetime: rideDateTime(date), pickUpTimeType: 'now', ...params}),
    );

  return {
    ...home,
    bannerPress: (banner: HomeBanner) => openTarget(taxiBannerTarget(banner)),
    centre: pointOrFallback(home.devicePosition ?? location),
    addressBook,
    savedPlaces: isSignedIn ? addressBook.addresses : [],
    addAddress: () => ifSignedIn(addressBook.add),
    whereTo: () => openStops(),
    chooseSavedPlace: () => ifSignedIn(() => openRoute('addAddress', {data: cat, pickUpTimeType: 'now'})),
    // Number turns a coordinate stored as text into a number, '47.37' into 47.37.
    startFrom: ({address, latitude, longitude}: AddressRecord) =>
      openStops({
        prefillAdress: {
          address,
          pre_address: address,
          latitude: Number(latitude),
          longitude: Number(longitude),
          task_type_id: 1,
        },
      }),
    schedule: {
      isOpen: isPickerOpen,
      isWaiting,
      date,
      setDate,
      open: () => ifSignedIn(() => setPickerOpen(true)),
      close: () => setPickerOpen(false),
      set() {
        setPickerOpen(false);
        setWaiting(true);
        // A second press replaces the first timer, so the stops screen opens once.
        clearTimeout(timer.current);
        // The callback keeps the date from the render in which set was pressed. With a date the
        // type becomes an empty string; without one it stays 'now'.
        timer.current = setTimeout(() => {
          setWaiting(false);
          openStops({pickUpTimeType: date ? '' : 'now'});
        }, SET_DELAY_MS);
      },
    },
  };
}

export type TaxiHomeModel = ReturnType<typeof useTaxiHome>;
