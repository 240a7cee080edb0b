import {StyleSheet} from 'react-native';
import {moderateScaleVertical, textScale} from './sizes';
import {makeStyles} from './styles';
import type {Theme} from './theme';

/** Covers the parent. */
export const fill = {position: 'absolute', top: 0, bottom: 0, start: 0, end: 0} as const;

/** Lets a small touchable answer to a thumb beside it. */
export const hitSlopProp = {top: 15, bottom: 15, left: 15, right: 15};

const text = (t: Theme, font: keyof Theme['fonts'], size: number, color = t.text) => ({
  fontFamily: t.fonts[font],
  fontSize: textScale(size),
  color,
});

/** Boxes grow with the text in them, so their height is a least one. */
const buttonBox = {
  minHeight: moderateScaleVertical(46),
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 13,
} as const;

const buttonText = () =>
  ({fontSize: textScale(13), textTransform: 'uppercase', textAlign: 'center'}) as const;

/** Text, button and card presets that many screens share. */
export const useCommonStyles = makeStyles(t => ({
  loader: {...fill, alignItems: 'center', justifyContent: 'center'},
  mediumFont12: text(t, 'medium', 12, t.textSoft),
  mediumFont14: text(t, 'medium', 14, t.textSoft),
  mediumFont14Normal: text(t, 'medium', 14),
  mediumFont16: text(t, 'medium', 14),
  futuraBtHeavyFont14: text(t, 'bold', 14),
  futuraBtHeavyFont16: text(t, 'bold', 16),
  futuraBtHeavyFont18: text(t, 'bold', 18),
  futuraBtHeavyFont20: text(t, 'bold', 20),
  futuraHeavyBt: text(t, 'bold', 16),
  regularFont11: text(t, 'regular', 11, t.textSoft),
  mediumTxtGreyD14: text(t, 'medium', 14),
  buttonRect: buttonBox,
  buttonRectTransparent: {...buttonBox, borderWidth: 1, borderColor: t.border},
  buttonRectCommonButton: {...buttonBox, backgroundColor: t.tint},
  shadowStyle: {
    backgroundColor: t.surface,
    borderRadius: t.radius.xs,
    boxShadow: `0 1px 3px rgba(0, 0, 0, ${t.dark ? 0.4 : 0.12})`,
  },
  buttonTextWhite: {...buttonText(), fontFamily: t.fonts.bold, color: t.onPrimary},
  buttonTextBlue: {...buttonText(), fontFamily: t.fonts.bold, color: t.accent},
  buttonTextBlack: {...buttonText(), fontFamily: t.fonts.medium, color: t.text},
  imgOverlay: {...fill, backgroundColor: 'rgba(0, 0, 0, 0.3)'},
  headerTopLine: {height: StyleSheet.hairlineWidth, backgroundColor: t.border},
}));
