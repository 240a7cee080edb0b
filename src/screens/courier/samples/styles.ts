/*
 * Derives styles for the sample screens from the theme `t`. `selectedTile` holds only colours, so
 * it has to come after `tile` in a style array to override its border.
 */
import {makeStyles} from '@/theme/styles';

export const useSampleStyles = makeStyles(t => ({
  tile: {gap: 10, padding: 14, borderWidth: 1, borderRadius: t.radius.lg, borderColor: t.border},
  selectedTile: {borderColor: t.accent, backgroundColor: t.surface},
  spread: {justifyContent: 'space-between'},
  hero: {alignItems: 'center', gap: 6, paddingVertical: 20},
  large: {...t.type('bold', 22), textAlign: 'center'},
  picture: {width: 140, height: 140},
  rule: {width: 24, height: 1, backgroundColor: t.textMuted},
}));
