import {KeyboardProvider} from 'react-native-keyboard-controller';
import {App} from './App';

/** Phones tell where their keyboard is, so that forms can keep the field in use above it. */
export const Root = () => (
  <KeyboardProvider>
    <App />
  </KeyboardProvider>
);
