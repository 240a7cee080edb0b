import NetInfo from '@react-native-community/netinfo';
import type {Connectivity} from './types';

export const connectivity: Connectivity = {
  subscribe: listener =>
    NetInfo.addEventListener(({type, isConnected}) =>
      // Until Android has reported the network for the first time, the library calls it unknown and not connected.
      listener(type === 'unknown' ? undefined : (isConnected ?? undefined)),
    ),
};
