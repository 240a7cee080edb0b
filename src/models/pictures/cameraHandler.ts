import {Keyboard} from 'react-native';
import {Strings} from '@/languages/strings';
import {showApiError} from '@/models/requests/showApiError';
import {imagePicker} from '@/platform/imagePicker';
import type {PickedImage, PickOptions} from '@/platform/imagePicker/types';
import {permissions} from '@/platform/permissions';
import {showActionSheet, showAlert} from '@/utils/feedback/dialogs';

/** The values are the positions of the sources in the action sheet. */
export const ImageSource = {camera: 0, gallery: 1} as const;

const DEFAULTS: PickOptions = {width: 300, height: 400, cropping: true, quality: 0.5, round: true};

/**
 * Opens the camera or the gallery. Resolves to undefined if the user cancels, the permission is denied or the picker
 * fails, which is shown. A camera photo is always cropped to the default size, which keeps its upload small.
 */
export async function cameraHandler(
  source: number,
  options: Partial<PickOptions> = {},
): Promise<PickedImage | undefined> {
  Keyboard.dismiss();
  try {
    if (source === ImageSource.gallery) return await imagePicker.openPicker({...DEFAULTS, ...options});
    if (source !== ImageSource.camera || !(await requestCamera())) return undefined;
    return await imagePicker.openCamera({
      ...DEFAULTS,
      round: options.round,
      frontCamera: options.frontCamera,
    });
  } catch (error) {
    showApiError(error);
    return undefined;
  }
}

/** Asks the user whether to use the camera or the gallery, then calls `cameraHandler`. */
export async function pickImage(
  options?: Partial<PickOptions>,
  title?: string,
): Promise<PickedImage | undefined> {
  const labels = [Strings.CAMERA, Strings.GALLERY, Strings.CANCEL];
  return cameraHandler(
    await showActionSheet({title, options: labels, cancelIndex: 2, destructiveIndex: 2}),
    options,
  );
}

async function requestCamera() {
  const isGranted = (await permissions.requestCamera()) === 'granted';
  if (!isGranted)
    showAlert(Strings.ALERT, Strings.CAMERA_PERMISSION_DENIED_MSG, [{text: Strings.OK}], {dismissable: true});
  return isGranted;
}
