import {getPlaceDetails, placesGeoCoding} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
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

function reportIfMissing(response: object | undefined, place: PlaceResult | undefined) {
  if (!place) showError(response ? Strings.PLACE_ID_NOT_FOUND : Strings.NETWORK_ERROR);
  return place;
}
