/*
 * Plays the same 5 ms pulse for any effect, where vibration is supported.
 */
import type {PlayHapticEffect} from './types';

export const playHapticEffect: PlayHapticEffect = () => void navigator.vibrate?.(5);

export const playVibration = () => void navigator.vibrate?.([1, 2, 3]);
