/*
 * Picks images through the browser's file chooser and returns them in the same form as the native
 * picker. A single image is cropped on request, while several are passed on as chosen, at full
 * size. Each file gets an object URL as its path and a base64 copy of its contents.
 */
import {chooseFile, chooseFiles} from '../chooseFile.web';
import type {PickedImage, PickOptions, ImagePicker} from './types';

/** Scales the image to cover the given size and crops it around the centre. */
async function crop(original: Blob, width: number, height: number, quality: number): Promise<Blob> {
  const bitmap = await createImageBitmap(original);
  const canvas = new OffscreenCanvas(width, height);
  // The larger ratio leaves no side uncovered. A 4000 × 3000 photo for 300 × 400 scales by 0.133
  // to 533 × 400 and is drawn at x = -117, cutting both edges equally.
  const scale = Math.max(width / bitmap.width, height / bitmap.height);
  const [scaledWidth, scaledHeight] = [bitmap.width * scale, bitmap.height * scale];
  canvas
    .getContext('2d')
    ?.drawImage(bitmap, (width - scaledWidth) / 2, (height - scaledHeight) / 2, scaledWidth, scaledHeight);
  return canvas.convertToBlob({type: 'image/jpeg', quality});
}

const toBase64 = (file: Blob) =>
  new Promise<string | undefined>(resolve => {
    const reader = new FileReader();
    // A data URL has a prefix up to the comma; only the part after it is base64.
    reader.onload = () => resolve(String(reader.result).split(',')[1]);
    reader.readAsDataURL(file);
  });

const toPickedImage = async (filename: string, file: Blob): Promise<PickedImage> => ({
  path: URL.createObjectURL(file),
  filename,
  mime: file.type,
  data: await toBase64(file),
  file,
});

const pick =
  (capture?: 'user') =>
  async ({width, height, cropping, quality}: PickOptions): Promise<PickedImage | undefined> => {
    const original = await chooseFile('image/*', capture);
    if (!original) return undefined;
    return toPickedImage(original.name, cropping ? await crop(original, width, height, quality) : original);
  };

export const imagePicker: ImagePicker = {
  openCamera: pick('user'),
  openPicker: pick(),
  async openPickerMultiple() {
    const files = await chooseFiles('image/*', {multiple: true});
    // `Promise.all` keeps the order in which the files were listed.
    return Promise.all(files.map(file => toPickedImage(file.name, file)));
  },
};
