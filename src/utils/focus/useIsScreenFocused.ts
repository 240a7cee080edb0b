import {NavigationContext} from '@react-navigation/native';
import {use, useSyncExternalStore} from 'react';

/** Whether this screen is the one in front: what moves by itself rests behind it. True outside of screens. */
export function useIsScreenFocused(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = (changed: () => void) => {
    const stops = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)];
    return () => stops.forEach(stop => stop?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
