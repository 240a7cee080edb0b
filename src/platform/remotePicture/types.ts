import type {ImageRequireSource, ImageStyle, StyleProp} from 'react-native';

export type RemotePictureProps = {
  /** A web address, or a picture of the build. */
  source: string | ImageRequireSource | undefined;
  contentFit?: 'cover' | 'contain';
  priority?: 'low' | 'normal' | 'high';
  accessibilityLabel?: string;
  /** It has come, or it cannot be loaded. */
  onLoadEnd?: () => void;
  onError?: () => void;
  /** Must give it a size. */
  style?: StyleProp<ImageStyle>;
};
