import {StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {gutter, moderateScale} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {PICTURE_SIZE} from './MenuItemRow';

/** Placeholders for `count` product rows. */
export const MenuItemShimmer = ({count}: {count: number}) => (
  <SkeletonPulse>
    {Array.from({length: count}, (_, row) => (
      <View key={row} style={styles.row}>
        <View style={styles.lines}>
          <SkeletonBox width={moderateScale(140)} height={20} radius={radius.full} />
          {[80, 70, 60].map(line => (
            <SkeletonBox key={line} width={moderateScale(line)} height={8} radius={radius.full} />
          ))}
        </View>
        <SkeletonBox width={PICTURE_SIZE} height={PICTURE_SIZE} radius={radius.lg} />
      </View>
    ))}
  </SkeletonPulse>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: gutter,
    paddingVertical: 14,
  },
  lines: {gap: 12},
});
