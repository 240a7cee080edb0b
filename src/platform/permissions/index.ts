/*
 * Maps the answers of two Expo modules to the app's own `Permission` values.
 */
import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import type {Permission, Permissions} from './types';

const toPermission = (response: {granted: boolean; canAskAgain: boolean}): Permission =>
  response.granted ? 'granted' : response.canAskAgain ? 'denied' : 'blocked';

export const permissions: Permissions = {
  async checkLocation() {
    // Asked first, because a granted permission gives no position while location services are off.
    if (!(await Location.hasServicesEnabledAsync())) return 'switchedOff';
    return toPermission(await Location.getForegroundPermissionsAsync());
  },
  // Looks at the permission alone, so its result is never `switchedOff`.
  requestLocation: async () => toPermission(await Location.requestForegroundPermissionsAsync()),
  requestCamera: async () => toPermission(await ImagePicker.requestCameraPermissionsAsync()),
};
