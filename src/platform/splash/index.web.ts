import type {Splash} from './types';

export const splash: Splash = {
  keep: () => undefined,
  hide: () => undefined,
  picture: require('../../../config/example/splash.png'),
  size: 200,
};
