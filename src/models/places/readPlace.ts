import {getPlaceDetails, placesGeoCoding} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {Strings} from '@/languages/strings';
import type {Point} from '@/platform/position/types';
import {showError} from '@/utils/feedback/messages';
import {whereIsPhone} from './currentLocation';

/** All that is known of a place that somebody has picked. When nothing is, they are told. */
export async function readPlace(placeId: string): Promise<PlaceResult | undefined> {
  const reply = await getPlaceDetails(placeId);
  return known(reply, reply?.result);
}

/** The same of the place where the phone is. */
export async function readPlaceHere(): Promise<{place: PlaceResult; here: Point} | undefined> {
  const here = await whereIsPhone({asked: true});
  if (!here) return undefined;
  const reply = await placesGeoCoding(here);
  const place = known(reply, reply?.results?.[0]);
  return place && {place, here};
}

function known(reply: object | undefined, place: PlaceResult | undefined) {
  if (!place) showError(reply ? Strings.PLACE_ID_NOT_FOUND : Strings.NETWORK_ERROR);
  return place;
}
