import type {Theme} from '@/theme/theme';

/** Of the tab in front and of the others; icon and label alike, so that both can be read whatever the tenant chose. */
export type TabColours = {front: string; others: string};

/** On the tenant's own colour. In the dark that colour would glare: only the tab in front keeps it. */
export const onTenantColour = (t: Theme): TabColours =>
  t.dark ? {front: t.accent, others: t.textSoft} : {front: t.onPrimary, others: `${t.onPrimary}B3`};

export const onSurface = (t: Theme): TabColours => ({front: t.accent, others: t.textSoft});
