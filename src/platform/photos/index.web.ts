/*
 * Turns a picked image file into a JPEG of 300 by 400 pixels and returns its bare Base64.
 */
import type {Photos} from './types';

const WIDTH = 300;
const HEIGHT = 400;

/** Browsers offer files, and a camera where there is one. */
const pickFile = (from: 'camera' | 'gallery') =>
  new Promise<File | undefined>(resolve => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (from === 'camera') input.capture = 'user';
    input.onchange = () => resolve(input.files?.[0]);
    // Cancelling fires no `change` event, so without this handler the promise would stay pending.
    input.oncancel = () => resolve(undefined);
    input.click();
  });

export const photos: Photos = {
  async portrait(from) {
    const file = await pickFile(from);
    if (!file) return undefined;
    const picture = await createImageBitmap(file);
    const canvas = document.createElement('canvas');
    canvas.width = WIDTH;
    canvas.height = HEIGHT;
    // The middle of the picture fills the frame.
    const zoom = Math.max(WIDTH / picture.width, HEIGHT / picture.height);
    // A picture of 1200 by 800 has a zoom of max(0.25, 0.5) = 0.5 and is drawn at 600 by 400 from
    // x = -150, which cuts 150 pixels from each side.
    const [width, height] = [picture.width * zoom, picture.height * zoom];
    canvas.getContext('2d')?.drawImage(picture, (WIDTH - width) / 2, (HEIGHT - height) / 2, width, height);
    return canvas.toDataURL('image/jpeg', 0.8).split(',')[1];
  },
};
