import {PixelRatio} from 'react-native';
import {resolveImageUrl, type ImagePrefix, type ImageRef} from '@/domain/image';
import {coveringSize} from '@/domain/imageSize';

/** Returns the image's URL at a resolution that covers `width` × `height` points on this device. */
export function sizedImageUrl(
  image: ImageRef | null | undefined,
  width: number,
  height: number,
  prefix?: ImagePrefix,
): string | undefined {
  const density = PixelRatio.get();
  return resolveImageUrl(image, coveringSize(width * density, height * density), prefix);
}
