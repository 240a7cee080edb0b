import type {BundledFont, Fonts} from './types';

const files: Record<BundledFont, string> = {
  'Figtree-Regular': require('../../assets/fonts/Figtree-Regular.ttf'),
  'Figtree-Medium': require('../../assets/fonts/Figtree-Medium.ttf'),
  'Figtree-SemiBold': require('../../assets/fonts/Figtree-SemiBold.ttf'),
  'Figtree-Bold': require('../../assets/fonts/Figtree-Bold.ttf'),
};

/**
 * Letters that our fonts lack. A phone takes them from its own font in the same weight; a browser would take the
 * regular one, and titles in Russian, Arabic and Chinese would look like body text.
 */
const boldLetters = {
  'U+400-52F,U+2116,U+20BA,U+20BD': ['Segoe UI Bold', 'Helvetica Neue Bold', 'Roboto Bold', 'Noto Sans Bold'],
  'U+600-6FF,U+750-77F,U+FB50-FDFF,U+FE70-FEFC': ['Segoe UI Bold', 'Geeza Pro Bold', 'Noto Sans Arabic Bold'],
  'U+3000-303F,U+4E00-9FFF,U+FF00-FFEF': [
    'PingFang SC Semibold',
    'Microsoft YaHei Bold',
    'Noto Sans CJK SC Bold',
  ],
};

const rule = (family: string, source: string, range = '') =>
  `@font-face{font-family:${family};src:${source};font-display:swap;${range && `unicode-range:${range}`}}`;

/** The browser fetches a family when the first text uses it, and shows the text in a system font until then. */
export const loadFonts: Fonts['loadFonts'] = () => {
  const rules = Object.entries(files).map(([family, file]) => rule(family, `url("${file}")`));
  for (const [range, names] of Object.entries(boldLetters)) {
    const source = names.map(name => `local("${name}")`).join();
    rules.push(rule('Figtree-SemiBold', source, range), rule('Figtree-Bold', source, range));
  }
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('');
  document.head.append(sheet);
};

/** Without a chain, letters that the font lacks would come from the browser's serif font. */
export const styleName: Fonts['styleName'] = family => `${family}, system-ui, sans-serif`;
