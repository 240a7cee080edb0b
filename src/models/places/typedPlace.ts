import {findAddress} from '@/api/places';
import {draftOf, type AddressDraft, type AddressPlace} from '@/domain/place/addressForm';
import {getAddressComponent, type PlaceResult} from '@/domain/place/googlePlace';
import {distance} from '@/domain/place/nearest';
import {pointOrFallback} from '@/domain/place/pin';
import {Strings} from '@/languages/strings';
import {showActionSheet} from '@/utils/feedback/dialogs';
import {fetchPlace} from './fetchPlace';

/** Up to this distance, the selected place stays: it may be the user's own door, pinned on the map. */
const NEARBY_METRES = 100;

/**
 * Looks up a typed address. Returns null if the selected place still holds. Otherwise only the user can say where the
 * address is; the result is empty if the map service gave no answer.
 */
export async function findElsewhere(address: string, selected: AddressDraft): Promise<PlaceResult | null> {
  const response = await findAddress(address, pointOrFallback(selected.place));
  const found = response?.results?.[0];
  if (!found) return response?.status === 'ZERO_RESULTS' ? null : {};
  // A pin far from any known address has the nearest one.
  if (found.formatted_address === selected.values.address) return null;
  return distance(getAddressComponent(found), selected.place) > NEARBY_METRES ? found : null;
}

/**
 * Asks where an address is: the user may have typed a new one, or described the selected place in their own words.
 * Returns undefined if the user cancels or the found place fails to load.
 */
export async function choosePlace(
  {place_id = '', formatted_address}: PlaceResult,
  selected: AddressDraft,
): Promise<AddressPlace | undefined> {
  const asBefore = `${Strings.PLACE_AS_BEFORE}\n${selected.values.address}`;
  const places = formatted_address ? [formatted_address, asBefore] : [asBefore];
  const choice = await showActionSheet({
    title: Strings.WHERE_IS_ADDRESS,
    options: [...places, Strings.CANCEL],
    cancelIndex: places.length,
  });
  if (places[choice] === asBefore) return selected.place;
  const place = places[choice] ? await fetchPlace(place_id) : undefined;
  return place && draftOf(getAddressComponent(place)).place;
}
