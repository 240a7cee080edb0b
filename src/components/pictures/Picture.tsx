import type {ImagePrefix, ImageRef} from '@/domain/image';
import {RemotePicture} from '@/platform/remotePicture';
import type {RemotePictureProps} from '@/platform/remotePicture/types';
import type {BundledImage} from '@/theme/images';
import {useTheme} from '@/theme/theme';
import {sizedImageUrl} from './sizedImageUrl';
import {useRetriedUrl} from './useRetriedUrl';

type Props = Omit<RemotePictureProps, 'source' | 'onError'> & {
  /** A back-end image or a full URL. */
  source: ImageRef | string | null | undefined;
  /** `proxy_url` for an image that is cropped to its box. `image_fit` by default. */
  prefix?: ImagePrefix;
  /** Layout size in points. Determines the resolution to request, and reserves the space while loading. */
  width: number;
  height: number;
  /** Shown if there is no image or it fails to load. */
  fallback?: BundledImage;
};

/**
 * A cached remote image, requested at the right size for the screen. A recycled list row never shows its
 * previous image.
 */
export function Picture({source, prefix, width, height, fallback, style, ...rest}: Props) {
  const {surfaceVariant} = useTheme();
  const url = typeof source === 'string' ? source : sizedImageUrl(source, width, height, prefix);
  const image = useRetriedUrl(url);
  return (
    <RemotePicture
      {...rest}
      source={image.source || fallback}
      onError={image.onError}
      style={[{width, height, backgroundColor: surfaceVariant}, style]}
    />
  );
}
