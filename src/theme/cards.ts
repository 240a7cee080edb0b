import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** Carts and orders lie on a grey ground as cards. */
export const useCardStyles = makeStyles(t => ({
  card: {
    padding: moderateScale(14),
    borderRadius: 13,
    backgroundColor: t.surface,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), minHeight: 44},
  grows: {flex: 1},
  icon: {width: moderateScale(20), height: moderateScale(20), tintColor: t.accent, resizeMode: 'contain'},
  arrow: {width: moderateScale(14), height: moderateScale(14), tintColor: t.textFaint, resizeMode: 'contain'},
  title: {fontFamily: t.fonts.bold, fontSize: textScale(14), color: t.text},
  text: {fontFamily: t.fonts.medium, fontSize: textScale(12), color: t.text},
  soft: {fontFamily: t.fonts.regular, fontSize: textScale(11), color: t.textSoft},
  link: {fontFamily: t.fonts.medium, fontSize: textScale(12), color: t.accent},
  warning: {
    marginTop: moderateScaleVertical(8),
    fontFamily: t.fonts.medium,
    fontSize: textScale(11),
    color: t.danger,
  },
}));
