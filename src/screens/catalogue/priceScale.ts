import {PRICE_RANGE} from '@/domain/catalogue/filter';

const {from, to} = PRICE_RANGE;

/** Most things cost little: half of the way is for the first sixteenth of the prices, and a thumb can still meet them. */
const BEND = 4;

export const priceAt = (share: number) =>
  Math.round(from + (to - from) * Math.min(1, Math.max(0, share)) ** BEND);

export const shareOf = (price: number) => ((price - from) / (to - from)) ** (1 / BEND);
