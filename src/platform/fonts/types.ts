/** The families that the app carries, each in a file of its name: both phones find a font by that. */
export const bundledFonts = [
  'Figtree-Regular',
  'Figtree-Medium',
  'Figtree-SemiBold',
  'Figtree-Bold',
] as const;

export type BundledFont = (typeof bundledFonts)[number];

export type Fonts = {
  loadFonts(): void;
  /** The family as a style names it, with what to draw letters from that it lacks. */
  styleName(family: BundledFont): string;
};
