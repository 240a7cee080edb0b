/*
 * Stands in for the cart while CartFrame has neither a cart nor a failure. It draws one short card
 * and two vendor-like cards inside one pulse, from fixed sizes and with no data.
 */
import {StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {useCardStyles} from '@/theme/cards';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';

export function CartSkeleton() {
  // The shared card style comes first in each array, so the local gap wins over any gap it sets.
  const {card} = useCardStyles();
  return (
    <SkeletonPulse style={styles.page}>
      <View style={[card, styles.card]}>
        <SkeletonBox width="70%" height={14} />
        <SkeletonBox height={40} radius={10} />
      </View>
      {[1, 2].map(vendor => (
        <View key={vendor} style={[card, styles.card]}>
          <SkeletonBox width="40%" height={14} />
          <View style={styles.line}>
            <SkeletonBox width={moderateScale(76)} height={moderateScale(76)} radius={10} />
            <View style={styles.text}>
              <SkeletonBox width="80%" height={12} />
              <SkeletonBox width={moderateScale(104)} height={38} radius={10} />
            </View>
          </View>
          <SkeletonBox height={10} />
          <SkeletonBox height={10} />
        </View>
      ))}
    </SkeletonPulse>
  );
}

/**
 * The page's gap, side padding and top padding equal those of the page style in CartFrame. Change
 * them together, or the cards shift when the real cart replaces the skeleton.
 */
const styles = StyleSheet.create({
  page: {
    gap: moderateScaleVertical(12),
    paddingHorizontal: gutter,
    paddingTop: moderateScaleVertical(12),
  },
  card: {gap: moderateScaleVertical(14)},
  line: {flexDirection: 'row', gap: moderateScale(12)},
  text: {flex: 1, justifyContent: 'space-between'},
});
