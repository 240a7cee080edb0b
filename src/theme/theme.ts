import {useSyncExternalStore} from 'react';
import {Appearance} from 'react-native';
import type {FontSet, TenantColours} from '@/domain/tenant/settings';
import {AppStore, type RootState} from '@/store/store';
import {createObservable} from '@/utils/observable';
import {fillWithLabel, mix, normaliseHex, readableColourOn, visibleColourOn} from './contrast';
import {familyFor} from './fonts';
import {createTextStyleHelper, radius, type TextStyleHelper} from './tokens';

/** The tenant's theme, light or dark. Components use these colour roles instead of literal colours. */
export type Theme = {
  dark: boolean;
  /** The tenant's own colours. The primary one is adjusted if it would vanish or make its label unreadable. */
  primary: string;
  secondary: string;
  /** Text and icons on the primary colour. */
  onPrimary: string;
  /**
   * The primary colour, darkened or lightened if needed to be readable as text or thin lines on the neutral
   * backgrounds and on `tint`.
   */
  accent: string;
  /** A pale shade of the primary colour, for selected rows and chips. */
  tint: string;
  fonts: Required<FontSet>;
  type: TextStyleHelper;
  radius: typeof radius;
  /** The default screen background. */
  background: string;
  /** The background of screens made of cards, which need to stand out from it. */
  groupedBackground: string;
  /** Cards, sheets and bars. */
  surface: string;
  /** Fields, chips and skeletons on a surface. */
  surfaceVariant: string;
  text: string;
  textSecondary: string;
  /** Hints and captions. The lowest contrast that is still readable. */
  textMuted: string;
  border: string;
  success: string;
  danger: string;
  warning: string;
  star: string;
};

const light = {
  background: '#FFFFFF',
  groupedBackground: '#F3F5F7',
  surface: '#FFFFFF',
  surfaceVariant: '#F3F5F7',
  text: '#1E2428',
  textSecondary: '#5D6266',
  textMuted: '#6A7075',
  border: '#E4E7EA',
  success: '#2E7D32',
  danger: '#D3302F',
  warning: '#9E5E00',
  star: '#F7B500',
};

const dark: typeof light = {
  background: '#121212',
  groupedBackground: '#121212',
  surface: '#1F1F1F',
  surfaceVariant: '#2B2B2D',
  text: '#E5E5E7',
  textSecondary: '#B4B6BA',
  textMuted: '#94979C',
  border: '#333336',
  success: '#71C94B',
  danger: '#FF6B63',
  warning: '#FFB74D',
  star: '#F7B500',
};

export function createTheme(isDark: boolean, colours: TenantColours, fonts: FontSet): Theme {
  const base = isDark ? dark : light;
  const visiblePrimary = visibleColourOn(
    [base.background, base.surface, base.surfaceVariant],
    normaliseHex(colours.primary_color) ?? '#41A2E6',
  );
  const secondary = normaliseHex(colours.secondary_color) ?? '#FFFFFF';
  const {fill: primary, label: onPrimary} = fillWithLabel(visiblePrimary, secondary);
  // In dark mode, lighten the primary colour first: a dark tint would be invisible on a dark surface.
  const tint = isDark
    ? mix(readableColourOn(base.surface, primary, {keepHue: true}), base.surface, 0.16)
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
    onPrimary,
    accent: readableColourOn(tint, primary, {keepHue: true}),
    tint,
    fonts: families,
    type: createTextStyleHelper(families, base.text),
    radius,
  };
}

// Memoised, so that styles are built once per theme and themes can be compared by reference.
let cached: {isDark: boolean; colours: unknown; fonts: unknown; theme: Theme} | undefined;

function selectTheme(state: RootState, systemIsDark: boolean): Theme {
  const {themeColors: colours, appStyle, themeColor, themeToggle} = state.initBoot;
  const isDark = darkModeActive(themeToggle, themeColor, systemIsDark);
  const fonts = appStyle.fontSizeData;
  if (cached?.isDark !== isDark || cached.colours !== colours || cached.fonts !== fonts) {
    cached = {isDark, colours, fonts, theme: createTheme(isDark, colours, fonts)};
  }
  return cached.theme;
}

/** Returns the system's appearance if the user opted to follow it, otherwise the user's own setting. */
export const darkModeActive = (followsSystem: boolean, userChoseDark: boolean, systemIsDark: boolean) =>
  followsSystem ? systemIsDark : userChoseDark;

const isSystemDark = createObservable(Appearance.getColorScheme() === 'dark');
Appearance.addChangeListener(({colorScheme}) => isSystemDark.set(colorScheme === 'dark'));

const getTheme = () => selectTheme(AppStore.getState(), isSystemDark.get());

function subscribe(listener: () => void) {
  const unsubscribes = [AppStore.subscribe(listener), isSystemDark.subscribe(listener)];
  return () => unsubscribes.forEach(unsubscribe => unsubscribe());
}

/** Nearly every component calls this, so it is a single hook instead of `useColorScheme` and a selector. */
export const useTheme = (): Theme => useSyncExternalStore(subscribe, getTheme);
