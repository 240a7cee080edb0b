/*
 * Lays out three or four tiles in one row that fades as a unit. The outer SkeletonPulse runs the
 * animation, and the pulses inside each RectSkeleton turn into plain views. Image sizes left
 * undefined in `rect` fall back to the tile's size in RectSkeleton.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {RectSkeleton} from './RectSkeleton';
import {SkeletonPulse} from './SkeletonPulse';

type Props = {
  widthTop?: number;
  heightTop?: number;
  rectWidthTop?: number;
  rectHeightTop?: number;
  /** Despite its name, the height of the name placeholder. */
  rectWidthBottom?: number;
  /** Shows four tiles if true, otherwise three. */
  isFourthItem?: boolean;
  viewStyles?: StyleProp<ViewStyle>;
};

/**
 * The 50 units cover the row's two margins of 15 and leave the rest for the gaps between four
 * tiles.
 */
const TILE_WIDTH = (width - moderateScale(50)) / 4;

/** A row of placeholder tiles, each an image and a name. */
export function CategoryRowSkeleton({
  widthTop = TILE_WIDTH,
  heightTop = moderateScaleVertical(70),
  rectWidthBottom = moderateScaleVertical(15),
  isFourthItem = true,
  viewStyles,
  ...rect
}: Props) {
  // `styles.row` comes last, so `viewStyles` can replace the margin but not the direction or the
  // spacing.
  return (
    <SkeletonPulse style={[styles.margin, viewStyles, styles.row]}>
      {Array.from({length: isFourthItem ? 4 : 3}, (_, tile) => (
        <View key={tile}>
          <RectSkeleton
            width={widthTop}
            height={heightTop}
            rectWidth={rect.rectWidthTop}
            rectHeight={rect.rectHeightTop}
          />
          <RectSkeleton width={widthTop} height={rectWidthBottom} rx={radius.md} viewStyles={styles.name} />
        </View>
      ))}
    </SkeletonPulse>
  );
}

const styles = StyleSheet.create({
  margin: {marginHorizontal: moderateScale(15)},
  row: {flexDirection: 'row', justifyContent: 'space-between'},
  name: {marginTop: 5},
});
