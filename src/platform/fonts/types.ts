/** The families that the app carries, each in a file of its name: both phones find a font by that. */
export const bundledFonts = {
  'Figtree-Regular': 'src/assets/fonts/Figtree-Regular.ttf',
  'Figtree-Medium': 'src/assets/fonts/Figtree-Medium.ttf',
  'Figtree-SemiBold': 'src/assets/fonts/Figtree-SemiBold.ttf',
  'Figtree-Bold': 'src/assets/fonts/Figtree-Bold.ttf',
};

export type BundledFont = keyof typeof bundledFonts;

export type Fonts = {
  loadFonts(): void;
  /** The family as a style names it, with what to draw letters from that it lacks. */
  styleName(family: BundledFont): string;
};
