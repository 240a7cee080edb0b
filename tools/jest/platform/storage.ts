import type {KeyValueStore} from '@/platform/storage/types';

const texts = new Map<string, string>();

export const storage: KeyValueStore = {
  get: key => texts.get(key) ?? null,
  set: (key, text) => void texts.set(key, text),
  remove: key => void texts.delete(key),
  clear: () => texts.clear(),
};
