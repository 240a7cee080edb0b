import {ORIGIN, type ImageRef} from './picture';
import type {Upload, Uploads} from './records';

/** Keeps a picture and says where it is found. It is sent back as it came, whatever size is asked for. */
export function keepUpload(uploads: Uploads, upload: Upload): ImageRef {
  const name = `${uploads.size + 1}.${upload.type.split('/')[1] ?? 'jpeg'}`;
  uploads.set(name, upload);
  const prefix = `${ORIGIN}/uploads/`;
  return {image_fit: prefix, proxy_url: prefix, image_path: `/${name}`};
}
