import {storage} from '@/platform/storage';

const KEY = 'deviceId';

/** Made up at the first start: what phones offer themselves is not there at once, or changes. */
export function deviceId(): string {
  const known = storage.get(KEY);
  if (known) return known;
  const fresh = Array.from({length: 32}, () => Math.floor(Math.random() * 16).toString(16)).join('');
  storage.set(KEY, fresh);
  return fresh;
}
