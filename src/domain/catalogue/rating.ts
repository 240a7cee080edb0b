import type {Numeric} from '@/domain/flag';

/** One decimal. Nothing while nobody has rated: the back end then sends nothing or the number 0. */
export const ratingText = (rating: Numeric | null | undefined): string | undefined =>
  rating && Number.isFinite(Number(rating)) ? Number(rating).toFixed(1) : undefined;
