/*
 * Draws three placeholder cards while orders load, using the shared card style so that they
 * resemble the real ones. Each has a round picture, 50 wide with a radius of 25, beside a short
 * title, then three lines. Line widths double as React keys, so they must differ from each other.
 */
import {StyleSheet, View} from 'react-native';
import {Bone} from '@/components/skeletons/Bone';
import {Breathing} from '@/components/skeletons/Breathing';
import {useCardStyles} from '@/theme/cards';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';

/** Three orders to come. */
export function OrderListSkeleton() {
  const {card} = useCardStyles();
  return (
    <Breathing style={styles.list}>
      {[1, 2, 3].map(order => (
        <View key={order} style={[card, styles.card]}>
          <View style={styles.head}>
            <Bone width={moderateScale(50)} height={moderateScale(50)} radius={moderateScale(25)} />
            <Bone width="45%" height={14} />
          </View>
          {(['80%', '60%', '100%'] as const).map(line => (
            <Bone key={line} width={line} height={10} />
          ))}
        </View>
      ))}
    </Breathing>
  );
}

const styles = StyleSheet.create({
  list: {gap: moderateScaleVertical(16)},
  card: {gap: moderateScaleVertical(14)},
  head: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(12)},
});
