/** The bundled font families. Each file is named after its family, which is how iOS and Android find it. */
export const bundledFonts = [
  'Figtree-Regular',
  'Figtree-Medium',
  'Figtree-SemiBold',
  'Figtree-Bold',
] as const;

export type BundledFont = (typeof bundledFonts)[number];

export type Fonts = {
  loadFonts(): void;
  /** Returns the `fontFamily` style value, including any fallback fonts. */
  toFontFamily(family: BundledFont): string;
};
