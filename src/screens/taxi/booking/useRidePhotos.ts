/*
 * Connects the image picker to the shared upload list for the ride form: add waits for a picked
 * image and passes it on, and uploadPhoto sends it as form data and returns the image data from
 * the response.
 */
import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import {Strings} from '@/languages/strings';
import {pickImage} from '@/models/pictures/cameraHandler';
import {usePhotoUploads} from '@/models/pictures/usePhotoUploads';
import type {PickedImage} from '@/platform/imagePicker/types';

async function uploadPhoto({file}: PickedImage) {
  const form = new FormData();
  form.append('upload_photo', file, 'image.png');
  return requireData((await Actions.imageUpload(form)).image);
}

/** The photos for the driver. Each is uploaded as soon as it is picked. */
export function useRidePhotos() {
  const uploads = usePhotoUploads<unknown>(uploadPhoto);
  return {
    ...uploads,
    async add() {
      const image = await pickImage({round: false, frontCamera: true}, Strings.UPLOAD_RIDE_IMAGE);
      // The picker can finish without an image, and then nothing is added to the list.
      if (image) uploads.add(image);
    },
  };
}

export type RidePhotos = ReturnType<typeof useRidePhotos>;
