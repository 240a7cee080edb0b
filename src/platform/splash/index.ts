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
  picture: {uri: Platform.OS === 'ios' ? 'SplashScreenLogo' : 'splashscreen_logo'},
  ground: buildSettings.colour,
};
