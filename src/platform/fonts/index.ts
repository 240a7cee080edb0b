import type {Fonts} from './types';

/** Phones carry the fonts in the build, and take Arabic, Cyrillic and Chinese letters from their own. */
export const loadFonts: Fonts['loadFonts'] = () => undefined;

export const styleName: Fonts['styleName'] = family => family;
