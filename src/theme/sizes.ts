import {Dimensions, PixelRatio, Platform, StatusBar} from 'react-native';
import {text} from '@/platform/text';

// Lengths are designed for a 375 × 812 point screen and scaled, fully or partly, to the actual window.
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 812;

/** The browser shows the app in a frame no wider than a large phone. */
const WEB_FRAME = {width: 430, height: 932};

function windowSize() {
  const {width, height} = Dimensions.get('window');
  return Platform.OS === 'web' && width > WEB_FRAME.width
    ? {width: WEB_FRAME.width, height: Math.min(height, WEB_FRAME.height)}
    : {width, height};
}

/** The window size at startup. */
export const {width, height} = windowSize();

const scale = (size: number) => (width / DESIGN_WIDTH) * size;
const verticalScale = (size: number) => (height / DESIGN_HEIGHT) * size;
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;
export const moderateScaleVertical = (size: number, factor = 0.5) =>
  size + (verticalScale(size) - size) * factor;

/** Scales a font size to the current window height, with a slightly smaller factor on tall screens. */
export function textScale(size: number): number {
  const current = windowSize();
  const factor = current.height / current.width > 1.8 ? 0.14 : 0.15;
  return Math.round(((size * current.height * factor) / 100) * text.fontScale);
}

/**
 * Returns the font size including the system font scale, which enlarges text but not the layout around it.
 */
export const renderedTextSize = (size: number) => textScale(size) * PixelRatio.getFontScale();

/** For names that have one line, which keeps the cards of a list equally high. With large text they need two. */
export const TITLE_LINES = text.fontScale * PixelRatio.getFontScale() >= 1.5 ? 2 : 1;

/** The horizontal screen margin, shared so that cards, lists and images line up. */
export const gutter = moderateScale(16);

/** Width of a carousel and of its items. */
export const sliderWidth = width - 2 * gutter;
export const itemWidth = sliderWidth;

/** Height of header bars. */
export const StatusBarHeight = 44;

/** An estimate of the system status bar's height. Components use the safe-area insets, which are exact. */
export const StatusBarHeightSecond = Platform.select({
  ios: (width === 375 && height === 812) || (width === 414 && height === 896) ? 44 : 20,
  android: StatusBar.currentHeight ?? 0,
  default: 0,
});

/** The default width of a product card. Two fill a row. */
export const productCardWidth = width * 0.5 - 21.5;
