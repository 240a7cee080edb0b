import {requireNativeModule} from 'expo';
import type {Manifest} from './types';

/**
 * `Constants.expoConfig` won't do: after a code update it is the config in the update's manifest, which may be another
 * tenant's or missing.
 */
const {manifest: embedded} = requireNativeModule<{manifest: string | Manifest}>('ExponentConstants');

export const manifest: Manifest = typeof embedded === 'string' ? JSON.parse(embedded) : embedded; // JSON on Android
