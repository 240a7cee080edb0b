import type {TextSize} from './types';

/** Phones enlarge every text themselves. */
export const textSize: TextSize = {factor: () => 1};
