import {rightToLeft} from '@/theme/direction';

/** In a right-to-left layout the browser counts from the right edge, in negative numbers. */
export const scrollX = (fromStart: number, _maximum: number) => (rightToLeft ? -fromStart : fromStart);
