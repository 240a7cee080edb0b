import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {SkeletonPulse} from './SkeletonPulse';
import {RectSkeleton} from './RectSkeleton';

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
  /** False: the first bar alone. */
  isRight?: boolean;
  viewStyles?: StyleProp<ViewStyle>;
};

const LEFT = width * 0.64;
const RIGHT = width * 0.24;
const HEIGHT = moderateScaleVertical(35);

/** Two bars at both ends of a row. */
export function RowPairSkeleton({isRight = true, rx = 15, viewStyles, ...sizes}: Props) {
  return (
    <SkeletonPulse style={[styles.row, viewStyles]}>
      <RectSkeleton
        width={sizes.widthLeft ?? LEFT}
        height={sizes.heightLeft ?? HEIGHT}
        rectWidth={sizes.rectWidthLeft}
        rectHeight={sizes.rectHeightLeft}
        rx={rx}
      />
      {isRight ? (
        <RectSkeleton
          width={sizes.widthRight ?? RIGHT}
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
