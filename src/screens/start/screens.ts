import {AppIntro} from './AppIntro';
import {ShortCodeScreen} from './ShortCodeScreen';

/** The arrows matter: a screen's code runs when it is first opened, not when the app starts. */
export const startScreens = {
  ShortCodeScreen: () => ShortCodeScreen,
  AppIntro: () => AppIntro,
};
