import {hasCoordinates} from '@/domain/place/homeLocation';
import type {Coordinates} from '@/domain/place/nearest';
import type {PinnedStop} from '@/domain/place/pin';
import {openRoute} from '@/routing/navigate';
import {selectLocation} from '@/store/selectors';
import {AppStore} from '@/store/store';

// Route params can't carry a callback, and any screen may host the address sheet, so the caller waits here.
let resolvePick: ((stop: PinnedStop | undefined) => void) | undefined;

/** Opens the pin screen at `near`, or else at the home location. Resolves to undefined if the user goes back. */
export function pickPlaceOnMap(near: Coordinates): Promise<PinnedStop | undefined> {
  finishPickingPlace(undefined);
  const {latitude, longitude} = hasCoordinates(near) ? near : selectLocation(AppStore.getState());
  return new Promise(resolve => {
    resolvePick = resolve;
    openRoute('pinAddressOnMap', {
      prevRoute: 'cart',
      task_id: 1,
      pickUpLocationLatLng: {latitude, longitude},
    });
  });
}

/** Resolves the pending `pickPlaceOnMap`, if there is one. */
export function finishPickingPlace(stop: PinnedStop | undefined) {
  resolvePick?.(stop);
  resolvePick = undefined;
}
