import type {PlayHapticEffect} from './types';

export const playHapticEffect: PlayHapticEffect = () => void navigator.vibrate?.(5);
