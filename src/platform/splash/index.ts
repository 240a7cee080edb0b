import {hide, preventAutoHideAsync} from 'expo-splash-screen';
import {Platform} from 'react-native';
import type {Splash} from './types';

export const splash: Splash = {
  keep: () => void preventAutoHideAsync().catch(() => undefined),
  hide,
  picture: {uri: Platform.OS === 'ios' ? 'SplashScreenLogo' : 'splashscreen_logo'},
};
