import {Platform} from 'react-native';
import type {Launch} from './types';

export const launch: Launch = {phone: Platform.OS === 'ios' ? 'ios' : 'android'};
