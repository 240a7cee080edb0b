/*
 * Stacks `count` full-width bars inside one pulse, so they fade together. `style` comes after the
 * gap of 10 and can replace it; a count of 0 leaves an empty container.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {radius} from '@/theme/tokens';

type Props = {count: number; height: number; style?: StyleProp<ViewStyle>};

export function SkeletonRows({count, height, style}: Props) {
  return (
    <SkeletonPulse style={[{gap: 10}, style]}>
      {Array.from({length: count}, (_, i) => (
        <SkeletonBox key={i} height={height} radius={radius.sm} />
      ))}
    </SkeletonPulse>
  );
}
