import type {ImageRequireSource, ImageStyle, StyleProp} from 'react-native';

export type RemotePictureProps = {
  /** A URL or a bundled image. */
  source: string | ImageRequireSource | undefined;
  contentFit?: 'cover' | 'contain';
  priority?: 'low' | 'normal' | 'high';
  accessibilityLabel?: string;
  /** Called when loading succeeds or fails. */
  onLoadEnd?: () => void;
  onError?: () => void;
  /** Must set a size. */
  style?: StyleProp<ImageStyle>;
};
