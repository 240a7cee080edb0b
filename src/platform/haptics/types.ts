/** Effect names as the screens use them. */
export type HapticEffect =
  | 'effectClick'
  | 'effectDoubleClick'
  | 'effectHeavyClick'
  | 'effectTick'
  | 'impactHeavy'
  | 'impactMedium'
  | 'impactLight'
  | 'notificationError'
  | 'notificationSuccess'
  | 'notificationWarning'
  | 'rigid'
  | 'selection'
  | 'soft'
  | 'clockTick'
  | 'contextClick'
  | 'keyboardPress'
  | 'keyboardRelease'
  | 'keyboardTap'
  | 'longPress'
  | 'textHandleMove'
  | 'virtualKey'
  | 'virtualKeyRelease';

/**
 * `play` returns nothing, so a caller can neither wait for the effect to end nor learn that the
 * device could not play it.
 */
export type Haptics = {play(effect: HapticEffect): void};
