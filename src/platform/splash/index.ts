import {hide, preventAutoHideAsync} from 'expo-splash-screen';
import {Platform} from 'react-native';
import {buildSettings} from '@/config';
import type {Splash} from './types';

const LONGEST = 3000;

export const splash: Splash = {
  keep() {
    preventAutoHideAsync().catch(() => undefined);
    setTimeout(hide, LONGEST);
  },
  hide,
  // As the native projects carry it. Android's has an empty margin.
  ...(Platform.OS === 'ios'
    ? {picture: 'SplashScreenLogo', size: 200}
    : {picture: 'splashscreen_logo', size: 288}),
  ground: buildSettings.colour,
};
