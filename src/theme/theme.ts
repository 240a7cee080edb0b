import {useColorScheme} from 'react-native';
import type {FontSet} from '@/domain/tenant/settings';
import type {RootState} from '@/store/store';
import {useAppSelector} from '@/store/store';
import {familyFor} from './fonts';
import {labelOn, mix, readableOn} from './contrast';
import {createTextStyleHelper, radius, type TextStyleHelper} from './tokens';

/** The tenant's dress, light or dark. Widgets name what a colour is for, never the colour itself. */
export type Theme = {
  dark: boolean;
  /** The tenant's own colours. */
  primary: string;
  secondary: string;
  /** For text and icons that lie on the primary colour. */
  onPrimary: string;
  /** The primary colour for text and thin lines on any ground but itself: darker or lighter where it is too pale. */
  accent: string;
  /** A breath of the primary colour, for chosen rows and chips. */
  tint: string;
  fonts: Required<FontSet>;
  type: TextStyleHelper;
  radius: typeof radius;
  /** Behind everything. */
  background: string;
  /** Behind a page of cards, which stand out from it. */
  ground: string;
  /** Cards, sheets and bars that lie on the background. */
  surface: string;
  /** Fields, chips and skeletons on a surface. */
  sunken: string;
  text: string;
  textSoft: string;
  /** Hints and captions; still readable. */
  textFaint: string;
  border: string;
  success: string;
  danger: string;
  warning: string;
  star: string;
};

const light = {
  background: '#FFFFFF',
  ground: '#F3F5F7',
  surface: '#FFFFFF',
  sunken: '#F3F5F7',
  text: '#1E2428',
  textSoft: '#5D6266',
  textFaint: '#6A7075',
  border: '#E4E7EA',
  success: '#2E7D32',
  danger: '#D3302F',
  warning: '#B26A00',
  star: '#F7B500',
};

const dark: typeof light = {
  background: '#121212',
  ground: '#121212',
  surface: '#1F1F1F',
  sunken: '#2B2B2D',
  text: '#E5E5E7',
  textSoft: '#B4B6BA',
  textFaint: '#94979C',
  border: '#333336',
  success: '#71C94B',
  danger: '#FF6B63',
  warning: '#FFB74D',
  star: '#F7B500',
};

export function createTheme(
  isDark: boolean,
  {
    primary_color: primary = '#41A2E6',
    secondary_color: secondary = '#FFFFFF',
  }: {primary_color?: string; secondary_color?: string},
  fonts: FontSet,
): Theme {
  const base = isDark ? dark : light;
  // A dark colour would leave no trace on a dark card.
  const tint = isDark
    ? mix(readableOn(base.surface, primary, {keepHue: true}), base.surface, 0.16)
    : mix(primary, base.surface, 0.1);
  const families = {
    regular: familyFor(fonts.regular, 'regular'),
    medium: familyFor(fonts.medium, 'medium'),
    bold: familyFor(fonts.bold, 'bold'),
  };
  return {
    ...base,
    dark: isDark,
    primary,
    secondary,
    onPrimary: labelOn(primary, secondary),
    accent: readableOn(tint, primary, {keepHue: true}),
    tint,
    fonts: families,
    type: createTextStyleHelper(families, base.text),
    radius,
  };
}

// One theme object per dress: styles are built once for it, and comparing it is free.
let last: {isDark: boolean; colours: unknown; fonts: unknown; theme: Theme} | undefined;

function themeOf(state: RootState, phoneIsDark: boolean): Theme {
  const {themeColors: colours, appStyle, themeColor, themeToggle} = state.initBoot;
  const isDark = darkModeActive(themeToggle, themeColor, phoneIsDark);
  const fonts = appStyle.fontSizeData;
  if (last?.isDark !== isDark || last.colours !== colours || last.fonts !== fonts) {
    last = {isDark, colours, fonts, theme: createTheme(isDark, colours, fonts)};
  }
  return last.theme;
}

/** The appearance follows the phone while the user asked for that, else their own choice holds. */
export const darkModeActive = (followsPhone: boolean, choseDark: boolean, phoneIsDark: boolean) =>
  followsPhone ? phoneIsDark : choseDark;

export function useTheme(): Theme {
  const phoneIsDark = useColorScheme() === 'dark';
  return useAppSelector(state => themeOf(state, phoneIsDark));
}
