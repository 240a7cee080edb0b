import type {RemotePictureProps} from '@/platform/remotePicture/types';

export type Splash = {
  /** The phone's own start picture stays until `hide`, but no longer than three seconds. */
  keep(): void;
  hide(): void;
  /** The same picture, as large as the phone draws it, and the colour behind it, for a screen that goes on waiting. */
  picture: RemotePictureProps['source'];
  size: number;
  ground?: string;
};
