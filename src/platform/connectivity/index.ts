import NetInfo from '@react-native-community/netinfo';
import type {Connectivity} from './types';

export const connectivity: Connectivity = {
  subscribe: report => NetInfo.addEventListener(({isConnected}) => report(isConnected ?? undefined)),
};
