import type {ImageSourcePropType} from 'react-native';

export type Splash = {
  /** The phone's own start picture stays until `hide`, but no longer than three seconds. */
  keep(): void;
  hide(): void;
  /** The same picture and the colour behind it, for a screen that goes on waiting. */
  picture: ImageSourcePropType;
  ground?: string;
};
