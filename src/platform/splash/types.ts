import type {ImageSourcePropType} from 'react-native';

export type Splash = {
  /** The phone's own start picture stays until `hide`. */
  keep(): void;
  hide(): void;
  /** The same picture for a screen that goes on waiting, at the size at which the phone shows it. */
  picture: ImageSourcePropType;
};

export const PICTURE_SIZE = 120;
