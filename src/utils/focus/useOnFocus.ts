import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {runWhileFocused} from './runWhileFocused';

/**
 * Runs `effect` whenever the screen gains focus, including the first time, and again if `key` changes while it is
 * focused. Its cleanup runs on blur.
 */
export function useOnFocus(effect: () => void | (() => void), key?: unknown) {
  const navigation = useNavigation();
  const run = useEffectEvent(effect);
  useEffect(() => runWhileFocused(navigation, () => run()), [navigation, key]);
}
