import type {NavigationProp, ParamListBase} from '@react-navigation/native';

type Navigation = Pick<NavigationProp<ParamListBase>, 'addListener' | 'isFocused'>;

/**
 * Starts a job each time the screen comes to the front, at once when it is there, and stops it when the screen is left.
 * The screen is not drawn again for that: it would be in the very moment that belongs to the next one.
 */
export function runWhileFocused(navigation: Navigation, start: () => void | (() => void)): () => void {
  let job: {stop: void | (() => void)} | undefined;
  const come = () => {
    job ??= {stop: start()};
  };
  const leave = () => {
    job?.stop?.();
    job = undefined;
  };
  const stops = [navigation.addListener('focus', come), navigation.addListener('blur', leave), leave];
  if (navigation.isFocused()) come();
  return () => stops.forEach(stop => stop());
}
