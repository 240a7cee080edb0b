/*
 * Draws three placeholder order cards, each with a round picture, a heading bar and three text
 * lines, inside one shared `SkeletonPulse`.
 */
import {StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {useCardStyles} from '@/theme/cards';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';

/**
 * The line widths double as React keys, so two lines of the same width in a card would clash.
 */
export function OrderListSkeleton() {
  // Taken from the shared card styles, so the placeholders follow them; only the spacing inside is
  // set here.
  const {card} = useCardStyles();
  return (
    <SkeletonPulse style={styles.list}>
      {[1, 2, 3].map(order => (
        <View key={order} style={[card, styles.card]}>
          <View style={styles.head}>
            <SkeletonBox width={moderateScale(50)} height={moderateScale(50)} radius={moderateScale(25)} />
            <SkeletonBox width="45%" height={14} />
          </View>
          {(['80%', '60%', '100%'] as const).map(line => (
            <SkeletonBox key={line} width={line} height={10} />
          ))}
        </View>
      ))}
    </SkeletonPulse>
  );
}

const styles = StyleSheet.create({
  list: {gap: moderateScaleVertical(16)},
  card: {gap: moderateScaleVertical(14)},
  head: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(12)},
});
