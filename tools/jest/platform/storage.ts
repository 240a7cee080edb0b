/*
 * Keeps key-value pairs in one module-level map, so they last across calls until `clear` empties
 * it.
 */
import type {KeyValueStore} from '@/platform/storage/types';

const values = new Map<string, string>();

export const storage: KeyValueStore = {
  get: key => values.get(key) ?? null,
  set: (key, value) => void values.set(key, value),
  remove: key => void values.delete(key),
  clear: () => values.clear(),
};
