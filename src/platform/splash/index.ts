import {hide, preventAutoHideAsync} from 'expo-splash-screen';
import {Platform} from 'react-native';
import {buildSettings} from '@/config';
import type {Splash} from './types';

const SPLASH_TIMEOUT_MS = 3000;

export const splash: Splash = {
  preventAutoHide() {
    preventAutoHideAsync().catch(() => undefined);
    setTimeout(hide, SPLASH_TIMEOUT_MS);
  },
  hide,
  // Resource names and sizes in the native projects. The Android image includes a transparent margin.
  ...(Platform.OS === 'ios'
    ? {image: 'SplashScreenLogo', size: 200}
    : {image: 'splashscreen_logo', size: 288}),
  backgroundColour: buildSettings.colour,
};
