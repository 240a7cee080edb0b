/*
 * Translates the screens' effect names into the three kinds of native feedback. An effect is
 * looked up among the impacts first, then among the notifications. A name in neither table, such
 * as `selection` or `keyboardTap`, plays the selection feedback, so a new name works without an
 * entry here.
 */
import * as Native from 'expo-haptics';
import {Vibration} from 'react-native';
import type {HapticEffect, PlayHapticEffect} from './types';

const {Heavy, Light, Medium, Rigid, Soft} = Native.ImpactFeedbackStyle;
/**
 * `Error` is renamed so that it does not hide the global class.
 */
const {Error: Failure, Success, Warning} = Native.NotificationFeedbackType;

const impacts: Partial<Record<HapticEffect, Native.ImpactFeedbackStyle>> = {
  impactHeavy: Heavy,
  effectHeavyClick: Heavy,
  longPress: Heavy,
  impactMedium: Medium,
  effectClick: Medium,
  effectDoubleClick: Medium,
  contextClick: Medium,
  impactLight: Light,
  rigid: Rigid,
  soft: Soft,
};
const notifications: Partial<Record<HapticEffect, Native.NotificationFeedbackType>> = {
  notificationError: Failure,
  notificationSuccess: Success,
  notificationWarning: Warning,
};

export const playHapticEffect: PlayHapticEffect = effect => {
  const impact = impacts[effect];
  const notification = notifications[effect];
  const playback = impact
    ? Native.impactAsync(impact)
    : notification
      ? Native.notificationAsync(notification)
      : Native.selectionAsync();
  playback.catch(() => undefined); // the device may have no vibration motor
};

export const playVibration = () => Vibration.vibrate([1, 2, 3]);
