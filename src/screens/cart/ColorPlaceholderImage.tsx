/*
 * Shows a picture in a fixed-size area over a coloured box, with a loading indicator until loading
 * ends. The source is first turned into a URL for the requested size; without a URL no indicator
 * appears and the plain box remains.
 */
import {useState} from 'react';
import {ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Animation} from '@/components/loaders/Animation';
import {Picture} from '@/components/pictures/Picture';
import {sizedImageUrl} from '@/components/pictures/sizedImageUrl';
import type {ImageRef} from '@/domain/image';
import {LoaderAnimations} from '@/theme/animations';
import {fill} from '@/theme/common';
import {radius} from '@/theme/tokens';
import {getRandomColor} from '@/utils/random';

type Props = {
  source: ImageRef | null | undefined;
  width: number;
  height: number;
  resizeMode?: 'cover' | 'contain';
  /** The box's colour. A random one by default. */
  defaultColor?: string;
  borderRadius?: number;
  isCircular?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const INDICATOR_COLOUR = '#73B8C1';

/** A picture over a coloured box, which shows an indicator until the picture has loaded or failed. */
export function ColorPlaceholderImage({
  source,
  width,
  height,
  resizeMode,
  defaultColor,
  borderRadius = 4,
  isCircular,
  containerStyle,
}: Props) {
  // The initialiser runs once per mount, so a random colour doesn't change on each render. For the
  // same reason a later defaultColor has no effect, and an empty one counts as missing.
  const [backgroundColor] = useState(() => defaultColor || getRandomColor());
  const [hasEnded, setHasEnded] = useState(false);
  const url = sizedImageUrl(source, width, height, 'proxy_url');
  // A circular box ignores borderRadius. It also gets the plain spinner in place of the animation.
  const box = {backgroundColor, borderRadius: isCircular ? radius.full : borderRadius};
  return (
    <View style={[styles.box, box, containerStyle]}>
      {url && !hasEnded ? (
        <View aria-hidden style={styles.centre}>
          {isCircular ? (
            <ActivityIndicator color={INDICATOR_COLOUR} />
          ) : (
            <Animation source={LoaderAnimations.defaultLoader} tint={INDICATOR_COLOUR} style={styles.dots} />
          )}
        </View>
      ) : null}
      <Picture
        source={url}
        width={width}
        height={height}
        contentFit={resizeMode}
        onLoadEnd={() => setHasEnded(true)}
        style={styles.picture}
      />
    </View>
  );
}

/**
 * The hidden overflow clips the picture to the box's rounded corners. The picture's own background
 * is transparent so that the box's colour shows through until the image is drawn.
 */
const styles = StyleSheet.create({
  box: {alignSelf: 'flex-start', overflow: 'hidden'},
  centre: {...fill, alignItems: 'center', justifyContent: 'center'},
  dots: {width: 48, height: 48},
  picture: {backgroundColor: 'transparent'},
});
