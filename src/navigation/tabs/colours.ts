import type {Theme} from '@/theme/theme';

/** Of the tab in front and of the others; icon and label alike, so that both can be read whatever the tenant chose. */
export type TabColours = {front: string; others: string};

/** A tenant's dark blue in front would be paler than the rest. */
const inTheDark = (t: Theme): TabColours => ({front: t.text, others: t.textFaint});

export const onTenantColour = (t: Theme): TabColours =>
  t.dark ? inTheDark(t) : {front: t.onPrimary, others: `${t.onPrimary}D9`};

export const onSurface = (t: Theme): TabColours =>
  t.dark ? inTheDark(t) : {front: t.accent, others: t.textSoft};
