import {styleName} from '@/platform/fonts';
import {bundledFonts, type BundledFont} from '@/platform/fonts/types';

const standIns = {
  regular: 'Figtree-Regular',
  medium: 'Figtree-Medium',
  semiBold: 'Figtree-SemiBold',
  bold: 'Figtree-Bold',
} satisfies Record<string, BundledFont>;

/** A tenant may name any font. Where the build does not carry it, our own in the same weight stands in. */
export function familyFor(name: string | undefined, weight: keyof typeof standIns): string {
  return styleName(bundledFonts.find(family => family === name) ?? standIns[weight]);
}

/** Families that a few screens name themselves, whatever the tenant chose. */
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

/** For prices and other figures that stand under one another: all digits are equally wide. */
export const alignedFigures = {fontVariant: ['tabular-nums' as const]};
