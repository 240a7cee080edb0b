import {reloadAppAsync} from 'expo';
import {BackHandler, I18nManager} from 'react-native';
import type {App} from './types';

export const app: App = {
  restart: () => void reloadAppAsync(),
  exit: () => BackHandler.exitApp(),
  isRTL: () => I18nManager.isRTL,
  forceRTL(on) {
    I18nManager.allowRTL(on);
    I18nManager.forceRTL(on);
  },
};
