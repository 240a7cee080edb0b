import {Strings} from '@/languages/strings';
import {permissions} from '@/platform/permissions';
import {pictures} from '@/platform/pictures';
import {pickAction, showAlert} from '@/utils/feedback/dialogs';

/**
 * Asks where a picture comes from, and for the camera if need be. Answers its Base64, or nothing when the person thinks
 * better of it.
 */
export async function pickAvatar(): Promise<string | undefined> {
  const options = [Strings.CAMERA, Strings.GALLERY, Strings.CANCEL];
  const from = (['camera', 'gallery'] as const)[
    await pickAction({options, cancelIndex: 2, destructiveIndex: 2})
  ];
  if (!from) return undefined;
  if (from === 'camera' && (await permissions.requestCamera()) !== 'granted') {
    showAlert(Strings.ALERT, Strings.CAMERA_PERMISSION_DENIED_MSG, [{text: Strings.OK}]);
    return undefined;
  }
  return (await pictures[from]({round: true}))?.data;
}
