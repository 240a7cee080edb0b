import {PixelRatio} from 'react-native';
import {resolveImageUrl, type ImageRef} from '@/domain/image';
import {coveringSize} from '@/domain/imageSize';

/** Returns the image's URL at a resolution that covers `width` × `height` points on this device. */
export function sizedImageUrl(
  image: ImageRef | null | undefined,
  width: number,
  height: number,
): string | undefined {
  const density = PixelRatio.get();
  return resolveImageUrl(image, coveringSize(width * density, height * density));
}
