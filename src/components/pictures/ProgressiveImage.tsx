import {View, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';
import {RemotePicture} from '@/platform/remotePicture';
import {fill} from '@/theme/common';
import {makeStyles} from '@/theme/styles';

type Props = {
  /** Small and first. */
  thumbnailUrl?: {uri?: string};
  originalUrl?: {uri?: string};
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A small picture that sharpens. When the large one cannot be loaded, the small one stays. */
export function ProgressiveImage({thumbnailUrl, originalUrl, style, containerStyle}: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.ground, containerStyle]}>
      <RemotePicture source={thumbnailUrl?.uri} priority="high" style={style} />
      <RemotePicture source={originalUrl?.uri} priority="low" style={[fill, style]} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  ground: {
    overflow: 'hidden',
    borderTopStartRadius: t.radius.sm,
    borderTopEndRadius: t.radius.sm,
    backgroundColor: t.sunken,
  },
}));
