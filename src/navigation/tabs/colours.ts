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
