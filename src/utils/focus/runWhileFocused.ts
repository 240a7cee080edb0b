import type {NavigationProp, ParamListBase} from '@react-navigation/native';

type Navigation = Pick<NavigationProp<ParamListBase>, 'addListener' | 'isFocused'>;

/**
 * Runs `effect` whenever the screen gains focus (immediately if it is focused) and its cleanup on blur. It
 * doesn't re-render the screen, which would compete with rendering the next one. Returns an unsubscribe
 * function.
 */
export function runWhileFocused(navigation: Navigation, effect: () => void | (() => void)): () => void {
  let running: {cleanup: void | (() => void)} | undefined;
  const onFocus = () => {
    running ??= {cleanup: effect()};
  };
  const onBlur = () => {
    running?.cleanup?.();
    running = undefined;
  };
  const cleanups = [navigation.addListener('focus', onFocus), navigation.addListener('blur', onBlur), onBlur];
  if (navigation.isFocused()) onFocus();
  return () => cleanups.forEach(cleanup => cleanup());
}
