import {Strings} from '@/languages/strings';
import {pickImage} from '@/models/pictures/cameraHandler';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {showError} from '@/utils/feedback/messages';

const MAX_PHOTOS = 5;

/** Lets the user pick one more photo for a review or a return that has `count` already. */
export async function pickPhoto(count: number) {
  if (!selectSignedIn(AppStore.getState())) return undefined;
  if (count < MAX_PHOTOS) return pickImage({cropping: false, round: false});
  showError(Strings.MAXIMUM_PHOTO_SELECTION_LIMIT_REACHED);
  return undefined;
}
