import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** Carts and orders lie on a grey ground as cards. */
export const useCardStyles = makeStyles(t => ({
  card: {
    padding: moderateScale(14),
    borderRadius: t.radius.lg,
    backgroundColor: t.surface,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), minHeight: 44},
  grows: {flex: 1},
  icon: {width: moderateScale(20), height: moderateScale(20), tintColor: t.accent, resizeMode: 'contain'},
  arrow: {width: moderateScale(14), height: moderateScale(14), tintColor: t.textFaint, resizeMode: 'contain'},
  title: t.type('bold', 14),
  text: t.type('medium', 12),
  soft: t.type('regular', 11, t.textSoft),
  link: t.type('medium', 12, t.accent),
  warning: {...t.type('medium', 11, t.danger), marginTop: moderateScaleVertical(8)},
}));
