import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import type {Permission, Permissions} from './types';

const read = (answer: {granted: boolean; canAskAgain: boolean}): Permission =>
  answer.granted ? 'granted' : answer.canAskAgain ? 'denied' : 'blocked';

export const permissions: Permissions = {
  async checkLocation() {
    if (!(await Location.hasServicesEnabledAsync())) return 'unavailable';
    return read(await Location.getForegroundPermissionsAsync());
  },
  requestLocation: async () => read(await Location.requestForegroundPermissionsAsync()),
  requestCamera: async () => read(await ImagePicker.requestCameraPermissionsAsync()),
};
