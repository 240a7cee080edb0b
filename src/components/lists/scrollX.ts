import {rightToLeft} from '@/theme/direction';

/**
 * Converts a distance from the start of a horizontal scroll view into its `x` offset, which counts from the left, and
 * back.
 */
export const scrollX = (fromStart: number, maximum: number) =>
  rightToLeft ? maximum - fromStart : fromStart;
