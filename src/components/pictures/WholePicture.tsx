import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {pictureUrl, type ImageRef} from '@/domain/image';
import {RemotePicture} from '@/platform/remotePicture';
import {fill} from '@/theme/common';
import {useTheme} from '@/theme/theme';
import {Picture} from './Picture';

type Props = {
  of: ImageRef | undefined;
  width: number;
  height: number;
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A picture of any shape, never cut. What it leaves free wears its own colours, in place of two grey bars. */
export function WholePicture({of, width, height, onLoadEnd, style}: Props) {
  const {sunken} = useTheme();
  return (
    <View style={[styles.frame, {width, height, backgroundColor: sunken}, style]}>
      {/* Hardly any points: enlarged, they run into each other, and the edges keep their colours. */}
      <RemotePicture source={pictureUrl(of, '12/8')} style={fill} />
      <Picture
        of={of}
        width={width}
        height={height}
        contentFit="contain"
        onLoadEnd={onLoadEnd}
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  picture: {width: '100%', height: '100%', backgroundColor: 'transparent'},
});
