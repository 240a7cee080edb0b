/*
 * Shows a map with a pin and turns the confirmed place into a stop. The stop goes back in one of
 * two ways: as a route param of 'addAddress', or, if the cart opened the screen, through
 * `finishPickingPlace`. Unmounting also ends the pick, without a place, so leaving by the back
 * button doesn't keep it open.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {useEffect} from 'react';
import {PinMap} from '@/components/places/PinMap';
import {pointOrFallback, type PinAddressParams, type PinnedStop} from '@/domain/place/pin';
import {Strings} from '@/languages/strings';
import {chekLocationPermission} from '@/models/places/currentLocation';
import {finishPickingPlace} from '@/models/places/pickPlaceOnMap';
import type {PinnedPlace} from '@/models/places/usePinnedPlace';
import {goBack, openRoute} from '@/routing/navigate';
import {ImageMap} from '@/theme/images';
import {useIsScreenFocused} from '@/utils/focus/useIsScreenFocused';

/** Lets the user mark a stop of a ride, or an address, on the map. */
export function PinAddressOnMap({route: {params}}: StaticScreenProps<PinAddressParams>) {
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    chekLocationPermission().catch(() => undefined); // the map works without the permission
    return () => finishPickingPlace(undefined);
  }, []);

  function confirm({formatted_address: address, geometry: {location}, place_id}: PinnedPlace) {
    if (!isFocused) return; // a second press while the screen closes would go back again
    // Converts the geocoder's `lat` and `lng` to the field names of a stop. The `task_id` that
    // came in goes out as `task_type_id`.
    const prefillAdress: PinnedStop = {
      latitude: location.lat,
      longitude: location.lng,
      address,
      pre_address: address,
      task_type_id: params.task_id,
      place_id,
    };
    if (params.prevRoute !== 'cart') return openRoute('addAddress', {prefillAdress});
    // Has to come before `goBack`, because closing the screen runs the effect's cleanup, which
    // finishes with undefined.
    finishPickingPlace(prefillAdress);
    goBack();
  }

  return (
    <PinMap
      start={pointOrFallback(params.pickUpLocationLatLng)}
      pinIcon={ImageMap.icLocationPin_}
      backIcon={ImageMap.backArrow}
      hint={Strings.PLACE_PIN_ON_MAP}
      confirmLabel={Strings.DONE}
      onConfirm={confirm}
    />
  );
}
