/*
 * Draws one or two rounded bars that fade together, since the outer SkeletonPulse switches off the
 * pulses within each RectSkeleton. Without the second bar, the first stays at the start of the
 * row. The sizes of the reserved space get their defaults here, while missing `rect` sizes get
 * theirs in RectSkeleton.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {RectSkeleton} from './RectSkeleton';
import {SkeletonPulse} from './SkeletonPulse';

type Props = {
  widthLeft?: number;
  heightLeft?: number;
  rectWidthLeft?: number;
  rectHeightLeft?: number;
  widthRight?: number;
  heightRight?: number;
  rectWidthRight?: number;
  rectHeightRight?: number;
  rx?: number;
  /** Whether to show the second bar. */
  isRight?: boolean;
  viewStyles?: StyleProp<ViewStyle>;
};

/**
 * On a screen 400 wide, the bars take 256 and 96, which leaves 48 for the margins and the gap.
 */
const LEFT_WIDTH = width * 0.64;
const RIGHT_WIDTH = width * 0.24;
const HEIGHT = moderateScaleVertical(35);

/** A row with a placeholder bar at each end. */
export function RowPairSkeleton({isRight = true, rx = 15, viewStyles, ...sizes}: Props) {
  // `??` replaces only null and undefined, so a size of 0 is kept.
  return (
    <SkeletonPulse style={[styles.row, viewStyles]}>
      <RectSkeleton
        width={sizes.widthLeft ?? LEFT_WIDTH}
        height={sizes.heightLeft ?? HEIGHT}
        rectWidth={sizes.rectWidthLeft}
        rectHeight={sizes.rectHeightLeft}
        rx={rx}
      />
      {isRight ? (
        <RectSkeleton
          width={sizes.widthRight ?? RIGHT_WIDTH}
          height={sizes.heightRight ?? HEIGHT}
          rectWidth={sizes.rectWidthRight}
          rectHeight={sizes.rectHeightRight}
          rx={rx}
        />
      ) : null}
    </SkeletonPulse>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: moderateScale(15)},
});
