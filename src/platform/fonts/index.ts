import type {Fonts} from './types';

/** Native builds embed the fonts and fall back to system fonts for Arabic, Cyrillic and Chinese. */
export const loadFonts: Fonts['loadFonts'] = () => undefined;

export const toFontFamily: Fonts['toFontFamily'] = family => family;
