import {useRef, useState} from 'react';
import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import {Strings} from '@/languages/strings';
import {pickImage} from '@/models/pictures/cameraHandler';
import {showApiError} from '@/models/requests/showApiError';
import type {PickedImage} from '@/platform/imagePicker/types';

export type RidePhoto = {
  id: number;
  image: PickedImage;
  status: 'uploading' | 'uploaded' | 'failed';
  reference?: unknown;
};

async function uploadPhoto({file}: PickedImage) {
  const form = new FormData();
  form.append('upload_photo', file, 'image.png');
  return requireData((await Actions.imageUpload(form)).image);
}

/** The photos for the driver. Each is uploaded as soon as it is picked. */
export function useRidePhotos() {
  const [photos, setPhotos] = useState<RidePhoto[]>([]);
  // `getReferences` reads the photos after it has waited for them.
  const latest = useRef(photos);
  const uploads = useRef(new Map<number, Promise<boolean>>());
  const lastId = useRef(0);

  function update(next: RidePhoto[]) {
    latest.current = next;
    setPhotos(next);
  }

  function upload({id, image}: RidePhoto) {
    const change = (fields: Partial<RidePhoto>) =>
      update(latest.current.map(photo => (photo.id === id ? {...photo, ...fields} : photo)));
    change({status: 'uploading'});
    const result = uploadPhoto(image).then(
      reference => {
        change({status: 'uploaded', reference});
        return true;
      },
      (error: unknown) => {
        change({status: 'failed'});
        if (uploads.current.delete(id)) showApiError(error);
        return false;
      },
    );
    uploads.current.set(id, result);
  }

  return {
    photos,
    retry: upload,
    async add() {
      const image = await pickImage({round: false, frontCamera: true}, Strings.UPLOAD_RIDE_IMAGE);
      if (!image) return;
      const photo: RidePhoto = {id: ++lastId.current, image, status: 'uploading'};
      update([...latest.current, photo]);
      upload(photo);
    },
    remove({id}: RidePhoto) {
      uploads.current.delete(id);
      update(latest.current.filter(photo => photo.id !== id));
    },
    /** Waits for running uploads. Resolves to undefined if one of them fails, so that the user can decide. */
    async getReferences() {
      if ((await Promise.all(uploads.current.values())).includes(false)) return undefined;
      return latest.current.filter(photo => photo.status === 'uploaded').map(photo => photo.reference);
    },
  };
}

export type RidePhotos = ReturnType<typeof useRidePhotos>;
