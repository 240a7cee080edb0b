import {googlePlacesApi} from '@/api/places';
import {draftOf, type AddressDraft, type AddressPlace} from '@/domain/place/addressForm';
import {getAddressComponent, type PlaceResult} from '@/domain/place/googlePlace';
import {distance} from '@/domain/place/nearest';
import {pointOrFallback} from '@/domain/place/pin';
import {Strings} from '@/languages/strings';
import {showActionSheet} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';
import {fetchPlace} from './fetchPlace';

/** Up to this distance, the selected place stays: it may be the user's own door, pinned on the map. */
const NEARBY_METRES = 100;

/**
 * Looks up a typed address. Returns null unless it is found away from the selected place. Shows an error and returns
 * undefined if the lookup fails.
 */
export async function findElsewhere(address: string, selected: AddressDraft) {
  const response = await googlePlacesApi(address, pointOrFallback(selected.place));
  if (!response) return void showError(Strings.NETWORK_ERROR);
  const found = response.results?.[0];
  return found && distance(getAddressComponent(found), selected.place) > NEARBY_METRES ? found : null;
}

/**
 * Asks where an address is: the user may have typed a new one, or described the selected place in their own words.
 * Returns undefined if the user cancels or the found place fails to load.
 */
export async function choosePlace(
  {place_id = '', formatted_address = ''}: PlaceResult,
  selected: AddressDraft,
): Promise<AddressPlace | undefined> {
  const choice = await showActionSheet({
    title: Strings.WHERE_IS_ADDRESS,
    options: [formatted_address, `${Strings.PLACE_AS_BEFORE}\n${selected.values.address}`, Strings.CANCEL],
    cancelIndex: 2,
  });
  if (choice === 1) return selected.place;
  const place = choice === 0 ? await fetchPlace(place_id) : undefined;
  return place && draftOf(getAddressComponent(place)).place;
}
