/*
 * Draws a pulsing row with a circle at the start and two bars beside it, the second one shorter.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {HALF_CARD_WIDTH} from '@/components/skeletons/CardSkeleton';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';

type Props = {cardWidth?: number; containerStyle?: StyleProp<ViewStyle>};

/**
 * Half of this is the corner radius, 28 for 56, which makes the square a circle.
 */
const AVATAR_SIZE = 56;

/** The placeholder of a card with a round picture and two lines of text. */
export const SearchResultPlaceholder = ({cardWidth = HALF_CARD_WIDTH, containerStyle}: Props) => (
  <SkeletonPulse style={[styles.card, {width: cardWidth}, containerStyle]}>
    <SkeletonBox width={AVATAR_SIZE} height={AVATAR_SIZE} radius={AVATAR_SIZE / 2} />
    <View style={styles.lines}>
      <SkeletonBox height={8} />
      <SkeletonBox width="60%" height={8} />
    </View>
  </SkeletonPulse>
);

/**
 * `flex: 1` gives the bars the width left by the circle and the gap, and the 60% bar is measured
 * against that.
 */
const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: 12},
  lines: {flex: 1, gap: 10},
});
