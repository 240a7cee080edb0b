import type {ExpoConfig} from 'expo/config';
import {AndroidConfig, withAndroidManifest} from 'expo/config-plugins';

const SERVICE = 'com.asterinet.react.bgactions.RNBackgroundActionsTask';

/**
 * Permissions that the libraries don't declare themselves. Leave the Bluetooth permissions to them: without the library's
 * `neverForLocation` flag, Android finds printers only while the app may use the location.
 */
const permissions = [
  'android.permission.FOREGROUND_SERVICE_CONNECTED_DEVICE',
  'android.permission.WAKE_LOCK',
];

/**
 * Declares the service that keeps the receipt printer connected. Android 14 refuses to start a foreground service
 * without a type, and the library declares none.
 */
export const withPrinterService = (config: ExpoConfig) =>
  withAndroidManifest(AndroidConfig.Permissions.withPermissions(config, permissions), project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.service = [
      ...(application.service ?? []).filter(service => service.$['android:name'] !== SERVICE),
      {$: {'android:name': SERVICE, 'android:foregroundServiceType': 'connectedDevice'}},
    ];
    return project;
  });
