import type {Numeric} from '@/domain/flag';

/** Formats a rating with one decimal. Returns undefined if unrated, which the back end sends as no value or as zero. */
export const ratingText = (rating: Numeric | null | undefined): string | undefined =>
  Number(rating) > 0 ? Number(rating).toFixed(1) : undefined;
