/*
 * Renders five identical rows while a product list loads. One SkeletonPulse wraps them, so they
 * fade together, and Row itself holds only layout: a title bar and text lines beside an image box.
 */
import {StyleSheet, View} from 'react-native';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {textLines} from './CardSkeleton';
import {SkeletonBox} from './SkeletonBox';
import {SkeletonPulse} from './SkeletonPulse';

/** Placeholder for a product list: rows with text next to an image. */
export function ProductListSkeleton({
  isLoading,
  isProductList,
}: {
  isLoading?: boolean;
  isProductList?: boolean;
}) {
  // Both flags must be true; if either is false or missing, nothing is rendered and no space is
  // taken.
  if (!isProductList || !isLoading) return null;
  return (
    <SkeletonPulse style={styles.list}>
      {[1, 2, 3, 4, 5].map(row => (
        <Row key={row} />
      ))}
    </SkeletonPulse>
  );
}

const Row = () => (
  <View style={styles.row}>
    <View style={styles.text}>
      <SkeletonBox width="70%" height={moderateScaleVertical(18)} />
      {textLines(4).map((line, i) => (
        <SkeletonBox key={i} width={line.width} height={line.height} />
      ))}
    </View>
    <SkeletonBox width={moderateScale(100)} height={moderateScaleVertical(100)} radius={radius.xl} />
  </View>
);

/**
 * The text column takes the width that the fixed image leaves. A row is 125 units high around an
 * image of 100, which keeps the images apart.
 */
const styles = StyleSheet.create({
  list: {marginTop: moderateScaleVertical(20)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(24),
    height: moderateScaleVertical(125),
    marginHorizontal: moderateScale(20),
  },
  text: {flex: 1, gap: moderateScaleVertical(10)},
});
