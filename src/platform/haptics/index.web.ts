import type {Haptics} from './types';

export const haptics: Haptics = {play: () => void navigator.vibrate?.(5)};
