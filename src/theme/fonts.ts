import {toFontFamily} from '@/platform/fonts';
import {bundledFonts, type BundledFont} from '@/platform/fonts/types';

const fallbackFonts = {
  regular: 'Figtree-Regular',
  medium: 'Figtree-Medium',
  semiBold: 'Figtree-SemiBold',
  bold: 'Figtree-Bold',
} satisfies Record<string, BundledFont>;

/** Returns the named font family if it is bundled, otherwise the fallback font of the same weight. */
export function familyFor(name: string | undefined, weight: keyof typeof fallbackFonts): string {
  return toFontFamily(bundledFonts.find(family => family === name) ?? fallbackFonts[weight]);
}

/** Fixed font families, for text that must not follow the tenant's fonts. No screen has such text at present. */
export const FontFamilies = {
  regular: familyFor('SFProText-Regular', 'regular'),
  medium: familyFor('Futura-Medium', 'medium'),
  semiBold: familyFor('SFProText-SemiBold', 'semiBold'),
  bold: familyFor('SFProText-Bold', 'bold'),
  futuraBtHeavy: familyFor('FuturaBT-Heavy', 'bold'),
  circularRegular: familyFor('CircularStd-Book', 'regular'),
  circularMedium: familyFor('CircularStd-Medium', 'medium'),
  circularBold: familyFor('CircularStd-Bold', 'bold'),
};

/** Equal-width digits, so that prices line up in a column. */
export const tabularNums = {fontVariant: ['tabular-nums' as const]};
