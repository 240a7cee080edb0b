import type {BundledFont, Fonts} from './types';

const files: Record<BundledFont, string> = {
  'Figtree-Regular': require('../../assets/fonts/Figtree-Regular.ttf'),
  'Figtree-Medium': require('../../assets/fonts/Figtree-Medium.ttf'),
  'Figtree-SemiBold': require('../../assets/fonts/Figtree-SemiBold.ttf'),
  'Figtree-Bold': require('../../assets/fonts/Figtree-Bold.ttf'),
};

/**
 * Bold system fonts for the Unicode ranges that the bundled fonts lack. Native falls back to the same weight,
 * but a browser falls back to regular, so Russian, Arabic and Chinese titles would look like body text.
 */
const boldFallbacks = {
  'U+400-52F,U+2116,U+20BA,U+20BD': ['Segoe UI Bold', 'Helvetica Neue Bold', 'Roboto Bold', 'Noto Sans Bold'],
  'U+600-6FF,U+750-77F,U+FB50-FDFF,U+FE70-FEFC': ['Segoe UI Bold', 'Geeza Pro Bold', 'Noto Sans Arabic Bold'],
  'U+3000-303F,U+4E00-9FFF,U+FF00-FFEF': [
    'PingFang SC Semibold',
    'Microsoft YaHei Bold',
    'Noto Sans CJK SC Bold',
  ],
};

const fontFace = (family: string, source: string, range = '') =>
  `@font-face{font-family:${family};src:${source};font-display:swap;${range && `unicode-range:${range}`}}`;

/** Every screen has text in these. */
const preloaded: readonly BundledFont[] = ['Figtree-Regular', 'Figtree-Medium', 'Figtree-Bold'];

/**
 * Declares the fonts. The browser fetches each one on first use and shows a system font until it has loaded, which
 * costs a second layout. The most common ones are therefore fetched while the app's code still runs.
 */
export const loadFonts: Fonts['loadFonts'] = () => {
  const rules = Object.entries(files).map(([family, file]) => fontFace(family, `url("${file}")`));
  for (const [range, names] of Object.entries(boldFallbacks)) {
    const source = names.map(name => `local("${name}")`).join();
    rules.push(fontFace('Figtree-SemiBold', source, range), fontFace('Figtree-Bold', source, range));
  }
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('');
  document.head.append(sheet);
  for (const family of preloaded) void document.fonts.load(`1em ${family}`);
};

/** Without these fallbacks, missing glyphs would be rendered in the browser's serif font. */
export const toFontFamily: Fonts['toFontFamily'] = family => `${family}, system-ui, sans-serif`;
