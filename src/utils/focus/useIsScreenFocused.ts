import {NavigationContext} from '@react-navigation/native';
import {use, useSyncExternalStore} from 'react';

/**
 * Returns whether the enclosing screen is focused. Unlike `useIsFocused`, it works outside a screen,
 * returning true.
 */
export function useIsScreenFocused(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const unsubscribes = [
      navigation?.addListener('focus', onChange),
      navigation?.addListener('blur', onChange),
    ];
    return () => unsubscribes.forEach(unsubscribe => unsubscribe?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
