import {Image, type ImageProps} from 'expo-image';
import {StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = Omit<ImageProps, 'source' | 'style' | 'priority'> & {
  /** Small and first. */
  thumbnailUrl?: {uri?: string};
  originalUrl?: {uri?: string};
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A small picture that sharpens. When the large one cannot be loaded, the small one stays. */
export function ProgressiveImage({thumbnailUrl, originalUrl, style, containerStyle, ...rest}: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.ground, containerStyle]}>
      <Image
        {...rest}
        source={thumbnailUrl}
        recyclingKey={thumbnailUrl?.uri}
        priority="high"
        transition={150}
        style={style}
      />
      <Image
        {...rest}
        source={originalUrl}
        recyclingKey={originalUrl?.uri}
        priority="low"
        transition={250}
        style={[StyleSheet.absoluteFill, style]}
      />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  ground: {
    overflow: 'hidden',
    borderTopStartRadius: moderateScale(9),
    borderTopEndRadius: moderateScale(9),
    backgroundColor: t.sunken,
  },
}));
