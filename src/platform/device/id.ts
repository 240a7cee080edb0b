import {storage} from '@/platform/storage';

const KEY = 'deviceId';

/**
 * Returns a random id generated on first launch. The ids that the OS provides are asynchronous or can change.
 */
export function deviceId(): string {
  const storedId = storage.get(KEY);
  if (storedId) return storedId;
  const newId = Array.from({length: 32}, () => Math.floor(Math.random() * 16).toString(16)).join('');
  storage.set(KEY, newId);
  return newId;
}
