import {Strings} from '@/languages/strings';
import {imagePicker} from '@/platform/imagePicker';
import {permissions} from '@/platform/permissions';
import {showActionSheet, showAlert} from '@/utils/feedback/dialogs';

/**
 * Lets the user take or pick a photo, requesting the camera permission if needed. Resolves to the image as Base64, or to
 * undefined if the user cancels or denies the permission.
 */
export async function pickAvatar(): Promise<string | undefined> {
  const options = [Strings.CAMERA, Strings.GALLERY, Strings.CANCEL];
  const source = (['camera', 'gallery'] as const)[
    await showActionSheet({options, cancelIndex: 2, destructiveIndex: 2})
  ];
  if (!source) return undefined;
  if (source === 'camera' && (await permissions.requestCamera()) !== 'granted') {
    showAlert(Strings.ALERT, Strings.CAMERA_PERMISSION_DENIED_MSG, [{text: Strings.OK}]);
    return undefined;
  }
  return (await imagePicker[source === 'camera' ? 'openCamera' : 'openPicker']({round: true}))?.data;
}
