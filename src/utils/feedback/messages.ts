import {createChannel} from './channel';

export type Flash = {kind: 'danger' | 'success' | 'info'; text: string};

/** Messages that slide in at the top of the screen. */
export const flashes = createChannel<Flash>();

const show = (kind: Flash['kind']) => (text: string | undefined) => {
  if (text) flashes.send({kind, text});
};

export const showError = show('danger');
export const showSuccess = show('success');
export const showInfo = show('info');

/** Short messages at the bottom of the screen that disappear automatically. */
export const toasts = createChannel<string>();
export const showToast = (text: string) => toasts.send(text);
