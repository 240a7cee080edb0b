import {StyleSheet} from 'react-native';
import {moderateScaleVertical, renderedTextSize} from './sizes';
import {makeStyles} from './styles';
import {radius} from './tokens';

/** Covers the parent. */
export const fill = {position: 'absolute', top: 0, bottom: 0, start: 0, end: 0} as const;

/** One of two buttons in a row with `flexWrap`. With large text, each button takes a row of its own. */
export const halfRow = {flex: 1, minWidth: renderedTextSize(95)} as const;

/** Enlarges the touch target of a small touchable. */
export const hitSlopProp = {top: 15, bottom: 15, left: 15, right: 15};

/** Uses `minHeight` so that buttons grow with their label. */
const buttonBox = {
  minHeight: moderateScaleVertical(46),
  maxWidth: '100%',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: radius.lg,
} as const;

const buttonText = {textTransform: 'uppercase', textAlign: 'center'} as const;

/** Text, button and card presets that many screens share. */
export const useCommonStyles = makeStyles(t => ({
  loader: {...fill, alignItems: 'center', justifyContent: 'center'},
  mediumFont12: t.type('medium', 12, t.textSecondary),
  mediumFont14: t.type('medium', 14, t.textSecondary),
  mediumFont14Normal: t.type('medium', 14),
  mediumFont16: t.type('medium', 14),
  futuraBtHeavyFont14: t.type('bold', 14),
  futuraBtHeavyFont16: t.type('bold', 16),
  futuraBtHeavyFont18: t.type('bold', 18),
  futuraBtHeavyFont20: t.type('bold', 20),
  futuraHeavyBt: t.type('bold', 16),
  regularFont11: t.type('regular', 11, t.textSecondary),
  mediumTxtGreyD14: t.type('medium', 14),
  buttonRect: buttonBox,
  buttonRectTransparent: {...buttonBox, borderWidth: 1, borderColor: t.border},
  buttonRectCommonButton: {...buttonBox, backgroundColor: t.tint},
  shadowStyle: {
    backgroundColor: t.surface,
    borderRadius: t.radius.xs,
    boxShadow: `0 1px 3px rgba(0, 0, 0, ${t.dark ? 0.4 : 0.12})`,
  },
  buttonTextWhite: {...t.type('bold', 13, t.onPrimary), ...buttonText},
  buttonTextBlue: {...t.type('bold', 13, t.accent), ...buttonText},
  buttonTextBlack: {...t.type('medium', 13), ...buttonText},
  imgOverlay: {...fill, backgroundColor: 'rgba(0, 0, 0, 0.3)'},
  headerTopLine: {height: StyleSheet.hairlineWidth, backgroundColor: t.border},
}));
