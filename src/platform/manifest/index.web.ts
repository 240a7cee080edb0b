import type {Manifest} from './types';

/** Expo inlines the same JSON for `expo-constants`, which would load 20 more modules at launch. */
export const manifest: Manifest = JSON.parse(process.env.APP_MANIFEST ?? 'null');
