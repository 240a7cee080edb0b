/*
 * Stores strings in the default MMKV instance and reports a missing key as `null`.
 */
import {createMMKV} from 'react-native-mmkv';
import type {KeyValueStore} from './types';

const box = createMMKV();

export const storage: KeyValueStore = {
  get: key => box.getString(key) ?? null,
  set: (key, text) => box.set(key, text),
  remove: key => void box.remove(key),
  clear: () => box.clearAll(),
};
