/*
 * Makes the camera and the gallery picker from one function that differs only in the input it
 * opens. The chosen file is cropped and compressed again unless `cropping` is false, then returned
 * as a blob together with an object URL and Base64 of the same bytes.
 */
import type {PickedImage, PickOptions, Pictures} from './types';

/** Browsers offer files, and a camera where there is one. */
const pickFile = (from: 'camera' | 'gallery') =>
  new Promise<File | undefined>(resolve => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (from === 'camera') input.capture = 'user';
    input.onchange = () => resolve(input.files?.[0]);
    // Settles the promise when the dialog is dismissed, since `change` doesn't fire then.
    input.oncancel = () => resolve(undefined);
    input.click();
  });

/** The middle of the picture fills the frame. */
async function cropped(original: Blob, width: number, height: number, quality: number): Promise<Blob> {
  const picture = await createImageBitmap(original);
  const canvas = new OffscreenCanvas(width, height);
  // The larger ratio covers the frame; the smaller would leave bars. For 600 by 600 in 300 by 400,
  // max(0.5, 0.667) draws 400 by 400 from x = -50.
  const zoom = Math.max(width / picture.width, height / picture.height);
  const [w, h] = [picture.width * zoom, picture.height * zoom];
  canvas.getContext('2d')?.drawImage(picture, (width - w) / 2, (height - h) / 2, w, h);
  return canvas.convertToBlob({type: 'image/jpeg', quality});
}

const base64 = (file: Blob) =>
  new Promise<string | undefined>(resolve => {
    const reader = new FileReader();
    // A data URL has its Base64 after the first comma.
    reader.onload = () => resolve(String(reader.result).split(',')[1]);
    reader.readAsDataURL(file);
  });

const pick =
  (from: 'camera' | 'gallery') =>
  async ({
    width = 300,
    height = 400,
    cropping = true,
    quality = 0.5,
  }: PickOptions): Promise<PickedImage | undefined> => {
    const original = await pickFile(from);
    if (!original) return undefined;
    // Without cropping, the size and quality options have no effect and `mime` is the type of the
    // picked file.
    const file = cropping ? await cropped(original, width, height, quality) : original;
    return {
      path: URL.createObjectURL(file),
      filename: original.name,
      mime: file.type,
      data: await base64(file),
      file,
    };
  };

export const pictures: Pictures = {camera: pick('camera'), gallery: pick('gallery')};
