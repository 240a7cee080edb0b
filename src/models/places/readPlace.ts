import {NETWORK_ERROR} from '@/api/failure';
import {getPlaceDetails} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {Strings} from '@/languages/strings';
import {showError} from '@/utils/messages';

/** All that is known of a place that somebody has picked. When nothing is, they are told. */
export async function readPlace(placeId: string): Promise<PlaceResult | undefined> {
  const reply = await getPlaceDetails(placeId);
  if (!reply?.result) showError(reply ? Strings.PLACE_ID_NOT_FOUND : NETWORK_ERROR);
  return reply?.result;
}
