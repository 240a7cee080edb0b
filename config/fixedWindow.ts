import type {ExpoConfig} from 'expo/config';
import {AndroidConfig, withAndroidManifest} from 'expo/config-plugins';

/** Keeps Android from resizing the window in a split screen: the app measures it only once, at launch. */
export const withFixedWindow = (config: ExpoConfig) =>
  withAndroidManifest(config, project => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    activity.$['android:resizeableActivity'] = 'false';
    return project;
  });
