import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** Styles for the cart and order screens, which show cards on a grey background. */
export const useCardStyles = makeStyles(t => ({
  card: {
    padding: moderateScale(14),
    borderRadius: t.radius.lg,
    backgroundColor: t.surface,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), minHeight: 44},
  flex: {flex: 1, minWidth: 0},
  icon: {width: moderateScale(20), height: moderateScale(20), tintColor: t.accent, resizeMode: 'contain'},
  arrow: {width: moderateScale(14), height: moderateScale(14), tintColor: t.textMuted, resizeMode: 'contain'},
  title: t.type('bold', 14),
  text: t.type('medium', 12),
  caption: t.type('regular', 11, t.textSecondary),
  link: t.type('medium', 12, t.accent),
  warning: {...t.type('medium', 11, t.danger), marginTop: moderateScaleVertical(8)},
}));
