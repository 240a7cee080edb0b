/*
 * Maps route names to functions returning the start screens.
 */
import {AppIntro} from './AppIntro';
import {ShortCodeScreen} from './ShortCodeScreen';

export const startScreens = {
  ShortCodeScreen: () => ShortCodeScreen,
  AppIntro: () => AppIntro,
};
