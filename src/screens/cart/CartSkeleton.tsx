import {StyleSheet, View} from 'react-native';
import {Bone} from '@/components/skeletons/Bone';
import {Breathing} from '@/components/skeletons/Breathing';
import {useCardStyles} from '@/theme/cards';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';

/** An address and two vendors' parts to come. */
export function CartSkeleton() {
  const {card} = useCardStyles();
  return (
    <Breathing style={styles.page}>
      <View style={[card, styles.card]}>
        <Bone width="70%" height={14} />
        <Bone height={40} radius={10} />
      </View>
      {[1, 2].map(vendor => (
        <View key={vendor} style={[card, styles.card]}>
          <Bone width="40%" height={14} />
          <View style={styles.line}>
            <Bone width={moderateScale(76)} height={moderateScale(76)} radius={10} />
            <View style={styles.text}>
              <Bone width="80%" height={12} />
              <Bone width={moderateScale(104)} height={38} radius={10} />
            </View>
          </View>
          <Bone height={10} />
          <Bone height={10} />
        </View>
      ))}
    </Breathing>
  );
}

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
