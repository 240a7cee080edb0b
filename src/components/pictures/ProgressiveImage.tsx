/*
 * Stacks two remote images in a clipped container, with the original laid over the thumbnail. Both
 * are requested from the start, and the priorities favour the thumbnail. Nothing switches between
 * them: the original simply covers the thumbnail once it is drawn.
 */
import {View, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';
import {RemotePicture} from '@/platform/remotePicture';
import {fill} from '@/theme/common';
import {makeStyles} from '@/theme/styles';
import {useRetriedUrl} from './useRetriedUrl';

type Props = {
  /** A low-resolution version, loaded first. */
  thumbnailUrl?: {uri?: string};
  originalUrl?: {uri?: string};
  /**
   * Applied to both images so that they line up. The thumbnail stays in the layout flow, while the
   * original is laid over it by fill.
   */
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Shows a thumbnail until the full image has loaded. The thumbnail stays if that fails. */
export function ProgressiveImage({thumbnailUrl, originalUrl, style, containerStyle}: Props) {
  const styles = useStyles();
  // Each URL tracks its own failure, so one can be retried after a reconnect without reloading the
  // other.
  const thumbnail = useRetriedUrl(thumbnailUrl?.uri);
  const original = useRetriedUrl(originalUrl?.uri);
  return (
    <View style={[styles.container, containerStyle]}>
      <RemotePicture {...thumbnail} priority="high" style={style} />
      <RemotePicture {...original} priority="low" style={[fill, style]} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  container: {
    overflow: 'hidden',
    borderTopStartRadius: t.radius.sm,
    borderTopEndRadius: t.radius.sm,
    backgroundColor: t.surfaceVariant,
  },
}));
