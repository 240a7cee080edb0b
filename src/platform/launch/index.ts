/*
 * Sets only the platform, and treats every system other than iOS as Android.
 */
import {Platform} from 'react-native';
import type {LaunchOptions} from './types';

export const launch: LaunchOptions = {platform: Platform.OS === 'ios' ? 'ios' : 'android'};
