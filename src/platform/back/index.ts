/*
 * Forwards hardware back presses; a handler returning true stops React Native from asking older
 * ones.
 */
import {BackHandler} from 'react-native';
import type {BackButton} from './types';

export const back: BackButton = {
  listen(handle) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handle);
    return () => subscription.remove();
  },
};
