import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {ApiError, requireData} from '@/api/apiError';
import {toFormData} from '@/api/multipart';
import type {ReturnOrderParams} from '@/domain/order/returns';
import {Strings} from '@/languages/strings';
import {usePhotoUploads} from '@/models/pictures/usePhotoUploads';
import {useBusy} from '@/models/requests/useBusy';
import type {PickedImage} from '@/platform/imagePicker/types';
import {goBack} from '@/routing/navigate';
import {pickPhoto} from './pickPhoto';

/** This endpoint reports a refusal with any `status` other than "Success". */
async function uploadImage(image: PickedImage) {
  const {status, message, data} = await Actions.uploadReturnOrderImage(toFormData([['images[]', image]]));
  if (status !== 'Success') throw new ApiError('refused', message || Strings.UNEXPECTED_ERROR);
  return requireData(data?.[0]);
}

/** Holds the photos, reason and comment of a return, and sends it. */
export function useReturnRequest({selectProductForRetrun: line, reasons = []}: ReturnOrderParams) {
  const [reason, setReason] = useState(reasons[0]);
  const [comment, setComment] = useState('');
  const uploads = usePhotoUploads(uploadImage);
  const {busy, runIfIdle} = useBusy();

  async function send() {
    // A return never goes out without a photo that is still on screen.
    uploads.photos.filter(photo => photo.status === 'failed').forEach(uploads.retry);
    const images = await uploads.getReferences();
    if (!images) return;
    await Actions.submitReturnOrder(
      toFormData([
        ['order_vendor_product_id', line.id],
        ['coments', comment],
        ['reason', reason?.value ?? ''],
        ['add_files[]', images.map(image => image.name)],
      ]),
    );
    goBack();
  }

  return {
    reasons,
    reason,
    setReason,
    comment,
    setComment,
    busy,
    // The local file is shown even after the upload, which saves downloading it again.
    photos: uploads.photos.map(photo => ({...photo, uri: photo.image.path})),
    retryPhoto: uploads.retry,
    removePhoto: uploads.remove,
    async addPhoto() {
      const image = await pickPhoto(uploads.photos.length);
      if (image) uploads.add(image);
    },
    submit: () => runIfIdle(send),
  };
}
