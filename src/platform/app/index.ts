import {reloadAppAsync} from 'expo';
import {BackHandler, I18nManager} from 'react-native';
import {RESTART_TIMEOUT_MS, type App} from './types';

export const app: App = {
  restart() {
    // Without an activity, Android rejects the request or ignores it.
    reloadAppAsync().catch(() => undefined);
    return new Promise(resolve => setTimeout(resolve, RESTART_TIMEOUT_MS));
  },
  exit: () => BackHandler.exitApp(),
  isRTL: () => I18nManager.isRTL,
  forceRTL(enabled) {
    I18nManager.allowRTL(enabled);
    I18nManager.forceRTL(enabled);
  },
};
