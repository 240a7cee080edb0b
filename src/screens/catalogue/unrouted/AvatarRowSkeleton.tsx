/*
 * Draws a pulsing circle on a canvas of fixed size.
 */
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';

/**
 * The canvas does not grow with `size`, and whatever reaches beyond it is cut off.
 */
const CANVAS = {width: moderateScale(60), height: moderateScaleVertical(70), overflow: 'hidden'} as const;

/** The placeholder of a round picture. `size` is its radius. */
export function AvatarRowSkeleton({size = 30, backgroundColor}: {size?: number; backgroundColor?: string}) {
  // The box is twice this wide and high, so a corner radius of half its side makes it round.
  const radius = moderateScale(size);
  return (
    <SkeletonPulse style={CANVAS}>
      <SkeletonBox
        width={2 * radius}
        height={2 * radius}
        radius={radius}
        style={backgroundColor ? {backgroundColor} : undefined}
      />
    </SkeletonPulse>
  );
}
