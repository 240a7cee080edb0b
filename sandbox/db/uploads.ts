import {ORIGIN, type ImageRef} from './imageRef';
import type {Upload, Uploads} from './types';

/** Stores an image and returns its reference. It is served unchanged, whatever size is requested. */
export function saveUpload(uploads: Uploads, upload: Upload): ImageRef {
  const name = `${uploads.size + 1}.${upload.type.split('/')[1] ?? 'jpeg'}`;
  uploads.set(name, upload);
  const prefix = `${ORIGIN}/uploads/`;
  return {image_fit: prefix, proxy_url: prefix, image_path: `/${name}`};
}

export const saveFile = async (uploads: Uploads, file: Blob) =>
  saveUpload(uploads, {bytes: new Uint8Array(await file.arrayBuffer()), type: file.type || 'image/jpeg'});
