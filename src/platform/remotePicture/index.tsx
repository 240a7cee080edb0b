import {Image} from 'expo-image';
import type {RemotePictureProps} from './types';

/** Cached on disk. `recyclingKey` clears the old image as soon as a list row is recycled. */
export const RemotePicture = (props: RemotePictureProps) => (
  <Image {...props} recyclingKey={String(props.source)} transition={150} />
);
