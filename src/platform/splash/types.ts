import type {RemotePictureProps} from '@/platform/remotePicture/types';

export type Splash = {
  /** Keeps the native splash screen visible until `hide` is called, for three seconds at most. */
  preventAutoHide(): void;
  hide(): void;
  /** The splash screen's image, size and background colour, so that a loading screen can look the same. */
  image: RemotePictureProps['source'];
  size: number;
  backgroundColour?: string;
};
