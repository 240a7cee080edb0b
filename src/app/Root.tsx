import {KeyboardProvider} from 'react-native-keyboard-controller';
import {AppRoot} from './AppRoot';

/** `KeyboardProvider` tracks the native keyboard, so that forms can keep the focused input above it. */
export const Root = () => (
  <KeyboardProvider>
    <AppRoot />
  </KeyboardProvider>
);
