import Constants from 'expo-constants';
import type {Manifest} from './types';

export const manifest: Manifest = Constants.expoConfig;
