/*
 * Lays out placeholder bones from top to bottom: one large block, two short pieces side by side,
 * text lines, a pair of taller blocks, a title line and two tiles. It takes no props and keeps no
 * state.
 */
import {StyleSheet, View} from 'react-native';
import {Bone} from '@/components/skeletons/Bone';
import {Breathing} from '@/components/skeletons/Breathing';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';

/** The shape of a product's page. */
export const ProductDetailSkeleton = () => (
  <Breathing style={styles.page}>
    <Bone height={moderateScaleVertical(220)} radius={8} />
    <View style={styles.pair}>
      <Bone width="50%" height={18} />
      <Bone width="20%" height={18} />
    </View>
    <Bone width="30%" height={12} />
    <Bone height={8} />
    <Bone height={8} />
    <Bone width="70%" height={8} />
    <View style={styles.pair}>
      <Bone width="32%" height={46} radius={13} />
      <Bone width="65%" height={46} radius={13} />
    </View>
    <Bone width={moderateScale(160)} height={16} />
    <View style={styles.pair}>
      <Bone width="47%" height={moderateScaleVertical(140)} radius={10} />
      <Bone width="47%" height={moderateScaleVertical(140)} radius={10} />
    </View>
  </Breathing>
);

/**
 * The widths in a pair add up to less than 100%, and `space-between` turns the rest into the gap:
 * 32% and 65% leave 3%, and 47% twice leaves 6%.
 */
const styles = StyleSheet.create({
  page: {gap: moderateScaleVertical(14), paddingHorizontal: 16, paddingTop: 10},
  pair: {flexDirection: 'row', justifyContent: 'space-between'},
});
