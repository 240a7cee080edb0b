import {PixelRatio} from 'react-native';
import {pictureUrl, type ImageRef} from '@/domain/image';
import {coveringSize} from '@/domain/imageSize';

/** The address of a picture that is sharp on this phone in a box of so many points. */
export function pictureAt(
  image: ImageRef | null | undefined,
  width: number,
  height: number,
): string | undefined {
  const density = PixelRatio.get();
  return pictureUrl(image, coveringSize(width * density, height * density));
}
