/*
 * Leaves out the native splash screen's behaviour and supplies just an image and its size.
 */
import type {Splash} from './types';

export const splash: Splash = {
  preventAutoHide: () => undefined,
  hide: () => undefined,
  image: require('../../../config/example/splash.png'),
  size: 200,
};
