import {Dimensions, PixelRatio, Platform, StatusBar} from 'react-native';
import {text} from '@/platform/text';

// Every length is written for a phone of 375 × 812 points and follows the real window half way or wholly.
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 812;

/** The browser shows the app in a frame no wider than a large phone. */
const FRAME = {width: 430, height: 932};

function windowSize() {
  const {width, height} = Dimensions.get('window');
  return Platform.OS === 'web' && width > FRAME.width
    ? {width: FRAME.width, height: Math.min(height, FRAME.height)}
    : {width, height};
}

/** The window as it was when the app started. */
export const {width, height} = windowSize();

export const scale = (size: number) => (width / DESIGN_WIDTH) * size;
export const verticalScale = (size: number) => (height / DESIGN_HEIGHT) * size;
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;
export const moderateScaleVertical = (size: number, factor = 0.5) =>
  size + (verticalScale(size) - size) * factor;

/** Sizes of type follow the window as it is now, a little more on tall phones. */
export function textScale(size: number): number {
  const now = windowSize();
  const share = now.height / now.width > 1.8 ? 0.14 : 0.15;
  return Math.round(((size * now.height * share) / 100) * text.factor());
}

/** Room for type of this size as it is read: phones enlarge the letters, but not what stands around them. */
export const textRoom = (size: number) => textScale(size) * PixelRatio.getFontScale();

/** Between the screen's edge and what stands on it: cards, lists and pictures begin below one another. */
export const gutter = moderateScale(16);

/** Width of a carousel and of its items. */
export const sliderWidth = width - 2 * gutter;
export const itemWidth = sliderWidth;

/** Height of header bars. */
export const StatusBarHeight = 44;

/** Height of the phone's own status bar, for what is centred on a map. */
export const StatusBarHeightSecond = Platform.select({
  ios: (width === 375 && height === 812) || (width === 414 && height === 896) ? 44 : 20,
  android: StatusBar.currentHeight ?? 0,
  default: 0,
});
