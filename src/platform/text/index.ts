import type {TextPlatform} from './types';

/** Native applies the user's font scale itself, and flips `left` and `right` in right-to-left layouts. */
export const text: TextPlatform = {fontScale: 1, alignStart: 'left'};
