import {useRef, useState} from 'react';
import {showApiError} from '@/models/requests/showApiError';
import type {PickedImage} from '@/platform/imagePicker/types';

type PhotoUpload<Reference> = {
  id: number;
  image: PickedImage;
  status: 'uploading' | 'uploaded' | 'failed';
  /** What the server returned for the photo. */
  reference?: Reference;
};

/** A list of photos, each of which is uploaded as soon as it is added. */
export function usePhotoUploads<Reference>(uploadImage: (image: PickedImage) => Promise<Reference>) {
  type Photo = PhotoUpload<Reference>;
  const [photos, setPhotos] = useState<Photo[]>([]);
  // `getReferences` reads the photos after it has waited for them.
  const latest = useRef(photos);
  const uploads = useRef(new Map<number, Promise<boolean>>());
  const lastId = useRef(0);

  function update(next: Photo[]) {
    latest.current = next;
    setPhotos(next);
  }

  function upload({id, image}: Photo) {
    const change = (fields: Partial<Photo>) =>
      update(latest.current.map(photo => (photo.id === id ? {...photo, ...fields} : photo)));
    change({status: 'uploading'});
    const result = uploadImage(image).then(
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
    add(image: PickedImage) {
      lastId.current += 1;
      const photo: Photo = {id: lastId.current, image, status: 'uploading'};
      update([...latest.current, photo]);
      upload(photo);
    },
    remove({id}: Photo) {
      uploads.current.delete(id);
      update(latest.current.filter(photo => photo.id !== id));
    },
    /** Waits for running uploads. Resolves to undefined if one of them fails, so that the user can decide. */
    async getReferences() {
      if ((await Promise.all(uploads.current.values())).includes(false)) return undefined;
      return latest.current.flatMap(({reference}) => (reference === undefined ? [] : [reference]));
    },
  };
}
