import type {Numeric} from '@/domain/flag';

/**
 * Formats a rating with one decimal. Returns undefined if unrated, which the back end sends as no value or the number
 * 0.
 */
export const ratingText = (rating: Numeric | null | undefined): string | undefined =>
  rating && Number.isFinite(Number(rating)) ? Number(rating).toFixed(1) : undefined;
