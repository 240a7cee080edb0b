import {reloadAppAsync} from 'expo';
import {BackHandler, I18nManager} from 'react-native';
import type {App} from './types';

export const app: App = {
  restart: () => void reloadAppAsync(),
  exit: () => BackHandler.exitApp(),
  isRTL: () => I18nManager.isRTL,
  forceRTL(enabled) {
    I18nManager.allowRTL(enabled);
    I18nManager.forceRTL(enabled);
  },
};
