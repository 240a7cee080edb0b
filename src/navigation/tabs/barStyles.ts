import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {moderateScaleVertical} from '@/theme/sizes';
import type {Theme} from '@/theme/theme';

/** Icon and label share a colour, so that both are legible with any tenant theme. */
export type TabColours = {active: string; inactive: string};

/** Ignores the tenant's colour: a dark one would make the active tab look dimmer than the others. */
const darkModeColours = (t: Theme): TabColours => ({active: t.text, inactive: t.textMuted});

/** A dimmed label would be unreadable on some tenant colours, so only the icon and weight mark the active tab. */
export const coloursOnPrimary = (t: Theme): TabColours =>
  t.dark ? darkModeColours(t) : {active: t.onPrimary, inactive: t.onPrimary};

export const coloursOnSurface = (t: Theme): TabColours =>
  t.dark ? darkModeColours(t) : {active: t.accent, inactive: t.textSecondary};

/** Separates a floating bar from the content below it. A shadow is invisible in dark mode, so there it is a line. */
export const floatingBarEdge = (t: Theme) => ({
  boxShadow: t.dark ? `0 0 0 1px ${t.border}` : '0 2px 12px rgba(0, 0, 0, 0.16)',
});

/** Returns a floating bar's distance from the bottom, which keeps it clear of the system navigation area. */
export const useFloatingBarGap = () => Math.max(useSafeAreaInsets().bottom, moderateScaleVertical(10));
