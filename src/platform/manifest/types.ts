import type {ExpoConfig} from 'expo/config';

/** The app configuration that was embedded at build time. */
export type Manifest = ExpoConfig | null;
