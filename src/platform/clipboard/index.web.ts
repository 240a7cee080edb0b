import type {Clipboard} from './types';

/** `navigator.clipboard` exists only on secure origins. */
export const clipboard: Clipboard = {
  copy: text => void navigator.clipboard?.writeText(text).catch(() => undefined),
};
