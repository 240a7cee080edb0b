import type {FontSet} from '@/domain/tenant/settings';
import {textScale} from './sizes';

export type FontWeight = keyof FontSet;

/** Returns a text style. `size` is in design points; the colour defaults to the theme's text colour. */
export type TextStyleHelper = (
  weight: FontWeight,
  size: number,
  color?: string,
) => {fontFamily: string; fontSize: number; color: string};

export const createTextStyleHelper =
  (fonts: Required<FontSet>, defaultColor: string): TextStyleHelper =>
  (weight, size, color = defaultColor) => ({fontFamily: fonts[weight], fontSize: textScale(size), color});

/** Corner radii. Circles and pills use `full`. */
export const radius = {xs: 4, sm: 8, md: 10, lg: 13, xl: 16, xxl: 20, full: 999} as const;
