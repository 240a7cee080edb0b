import {useState} from 'react';
import type {ImageRef} from '@/domain/image';
import {RemotePicture} from '@/platform/remotePicture';
import type {RemotePictureProps} from '@/platform/remotePicture/types';
import type {Picture as Packaged} from '@/theme/images';
import {useTheme} from '@/theme/theme';
import {pictureAt} from './pictureAt';

type Props = Omit<RemotePictureProps, 'source' | 'onError'> & {
  /** A picture of the back end, or a whole address. */
  of: ImageRef | string | null | undefined;
  /** The points that it covers on screen. The size asked for follows from them, and nothing jumps when it arrives. */
  width: number;
  height: number;
  /** Stands in where there is no picture or it cannot be loaded. */
  fallback?: Packaged;
};

/** A remote picture: the right size for this screen, from the cache where it can be, never another row's. */
export function Picture({of, width, height, fallback, style, ...rest}: Props) {
  const {sunken} = useTheme();
  const [broken, setBroken] = useState<string>();
  const address = typeof of === 'string' ? of : pictureAt(of, width, height);
  return (
    <RemotePicture
      {...rest}
      source={address && address !== broken ? address : fallback}
      onError={() => setBroken(address)}
      style={[{width, height, backgroundColor: sunken}, style]}
    />
  );
}
