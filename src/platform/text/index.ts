import type {TextPlatform} from './types';

/** Phones enlarge every text themselves, and in Arabic their left is the right. */
export const text: TextPlatform = {factor: () => 1, start: 'left'};
