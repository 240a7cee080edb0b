import NetInfo from '@react-native-community/netinfo';
import type {Connectivity} from './types';

export const connectivity: Connectivity = {
  subscribe: listener => NetInfo.addEventListener(({isConnected}) => listener(isConnected ?? undefined)),
};
