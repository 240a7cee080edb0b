import type {NavigationProp} from '@react-navigation/native';
import {chekLocationPermission} from '@/models/places/currentLocation';

type Navigation = Pick<NavigationProp<object>, 'isFocused' | 'goBack'>;

/** Resolves to true if the position may be read. Leaves the screen if the user cancels the prompt to unblock it. */
export async function checkLocationAccess(navigation: Navigation): Promise<boolean> {
  const status = await chekLocationPermission().catch(() => undefined);
  if (status === 'goback' && navigation.isFocused()) navigation.goBack();
  return status === 'granted';
}
