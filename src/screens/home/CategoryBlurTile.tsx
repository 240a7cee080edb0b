/*
 * Draws a pressable category tile in layers: the image, a gradient that darkens towards the
 * bottom, and a frosted caption with the name. The order of the children is the order of painting,
 * so the caption has to come last to stay on top. The image loads as a small thumbnail and as a
 * version that matches the given size.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {FittedText} from '@/components/FittedText';
import {FrostedGlass} from '@/components/FrostedGlass';
import {ProgressiveImage} from '@/components/pictures/ProgressiveImage';
import {sizedImageUrl} from '@/components/pictures/sizedImageUrl';
import {PressScale} from '@/components/PressScale';
import type {HomeCategory} from '@/domain/home/records';
import {resolveImageUrl} from '@/domain/image';
import {fill} from '@/theme/common';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  data: HomeCategory;
  text: string;
  /**
   * This doesn't lay out the tile, which stretches with flex. It only picks the image's resolution
   * and limits the text, so it should match the space the tile really gets.
   */
  size: {width: number; height: number};
  onPress: () => void;
};

/** Dark enough to keep the name readable without dulling the image. */
const SCRIM_COLOURS = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.3)'] as const;

/** A category's image with its name on a blurred caption. */
export function CategoryBlurTile({data: {image}, text, size, onPress}: Props) {
  const styles = useStyles();
  // The text width is the caption's maximum of 92% less 44. The caption's side padding takes 28 of
  // that, which leaves 16 to spare. A tile 200 wide at a scale of 1 gives 184 - 44 = 140.
  return (
    <PressScale onPress={onPress} style={styles.tile}>
      <ProgressiveImage
        thumbnailUrl={{uri: resolveImageUrl(image, '60/28', 'proxy_url')}}
        originalUrl={{uri: sizedImageUrl(image, size.width, size.height, 'proxy_url')}}
        containerStyle={fill}
        style={styles.image}
      />
      <LinearGradient colors={SCRIM_COLOURS} style={fill} />
      <FrostedGlass style={styles.caption}>
        <FittedText width={size.width * 0.92 - moderateScale(44)} style={styles.name}>
          {text}
        </FittedText>
      </FrostedGlass>
    </PressScale>
  );
}

/**
 * The hidden overflow cuts the image and the gradient to the rounded corners. The name is white in
 * each theme, because it lies on a darkened image and not on a themed surface.
 */
const useStyles = makeStyles(t => ({
  tile: {
    flex: 1,
    marginVertical: moderateScaleVertical(4),
    marginHorizontal: moderateScale(4),
    borderRadius: t.radius.lg,
    overflow: 'hidden',
  },
  image: {width: '100%', height: '100%'},
  caption: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    maxWidth: '92%',
    minHeight: moderateScaleVertical(30),
    paddingHorizontal: moderateScale(14),
    paddingVertical: 4,
    justifyContent: 'center',
    borderRadius: t.radius.xl,
  },
  name: {...t.type('bold', 13, '#FFFFFF'), lineHeight: textScale(18), textAlign: 'center'},
}));
