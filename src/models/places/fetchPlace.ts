import {getPlaceDetails, googlePlacesApi, placesGeoCoding} from '@/api/places';
import {draftOf, type AddressPlace} from '@/domain/place/addressForm';
import {getAddressComponent, type PlaceResult} from '@/domain/place/googlePlace';
import {hasCoordinates} from '@/domain/place/homeLocation';
import {pointOrFallback} from '@/domain/place/pin';
import {Strings} from '@/languages/strings';
import {showError} from '@/utils/feedback/messages';
import {getDevicePosition} from './currentLocation';

/** Fetches the details of a place. Shows an error and returns undefined if that fails. */
export async function fetchPlace(placeId: string): Promise<PlaceResult | undefined> {
  const response = await getPlaceDetails(placeId);
  return reportIfMissing(response, response?.result);
}

/** Like `fetchPlace`, for the place at the device's position. */
export async function fetchCurrentPlace(): Promise<PlaceResult | undefined> {
  const position = await getDevicePosition({userInitiated: true});
  if (!position) return undefined;
  const response = await placesGeoCoding(position);
  return reportIfMissing(response, response?.results?.[0]);
}

/** Looks up a typed address near its previous place. Returns the previous place if nothing is found. */
export async function fetchTypedPlace(address: string, previous: AddressPlace): Promise<AddressPlace> {
  const id = (await googlePlacesApi(address, pointOrFallback(previous)))?.results?.[0]?.place_id;
  const details = id ? await getPlaceDetails(id) : undefined;
  const {place} = draftOf(getAddressComponent(details?.result));
  return hasCoordinates(place) ? place : previous;
}

function reportIfMissing(response: object | undefined, place: PlaceResult | undefined) {
  if (!place) showError(response ? Strings.PLACE_ID_NOT_FOUND : Strings.NETWORK_ERROR);
  return place;
}
