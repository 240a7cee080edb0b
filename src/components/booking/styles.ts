import {tabularNums} from '@/theme/fonts';
import {gutter, moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** Styles that the taxi and courier screens share. */
export const useBookingStyles = makeStyles(t => ({
  flex: {flex: 1},
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(12)},
  wrap: {flexWrap: 'wrap'},
  /** Overlaps the lower edge of a map. */
  panel: {
    borderTopStartRadius: t.radius.xxl,
    borderTopEndRadius: t.radius.xxl,
    backgroundColor: t.surface,
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.12)',
  },
  content: {gap: moderateScale(12), padding: gutter},
  /** Holds a screen's main button, below its scrolling content. */
  footer: {gap: moderateScale(8), paddingHorizontal: gutter, paddingVertical: moderateScale(12)},
  title: t.type('bold', 14),
  text: t.type('medium', 13),
  amount: {...t.type('bold', 14), ...tabularNums},
  caption: t.type('regular', 11, t.textSecondary),
  link: t.type('medium', 12, t.accent),
  centred: {textAlign: 'center'},
  /** Keeps a button's label as it is written. */
  buttonText: {textTransform: 'none'},
  icon: {width: 22, height: 22, tintColor: t.accent},
  chevron: {width: 14, height: 14, tintColor: t.textMuted},
  /** For content that must not change while an order is being placed. */
  locked: {pointerEvents: 'none'},
}));
