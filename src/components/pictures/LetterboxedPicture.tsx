import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {resolveImageUrl, type ImagePrefix, type ImageRef} from '@/domain/image';
import {RemotePicture} from '@/platform/remotePicture';
import {fill} from '@/theme/common';
import {useTheme} from '@/theme/theme';
import {Picture} from './Picture';
import {useRetriedUrl} from './useRetriedUrl';

type Props = {
  source: ImageRef | undefined;
  prefix?: ImagePrefix;
  width: number;
  height: number;
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Shows an image uncropped, and fills the remaining space with a blurred copy instead of grey bars. */
export function LetterboxedPicture({source, prefix, width, height, onLoadEnd, style}: Props) {
  const {surfaceVariant} = useTheme();
  // Scaling up a tiny version blurs it and keeps the colours at its edges.
  const background = useRetriedUrl(resolveImageUrl(source, '12/8', prefix));
  return (
    <View style={[styles.container, {width, height, backgroundColor: surfaceVariant}, style]}>
      <RemotePicture {...background} style={fill} />
      <Picture
        source={source}
        prefix={prefix}
        width={width}
        height={height}
        contentFit="contain"
        onLoadEnd={onLoadEnd}
        style={styles.image}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: {overflow: 'hidden'},
  image: {width: '100%', height: '100%', backgroundColor: 'transparent'},
});
