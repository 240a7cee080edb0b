import {Image} from 'expo-image';
import type {RemotePictureProps} from './types';

/** Kept on disk, and gone at once when a row of a list is used for another record. */
export const RemotePicture = (props: RemotePictureProps) => (
  <Image {...props} recyclingKey={String(props.source)} transition={150} />
);
