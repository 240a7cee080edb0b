import {KeyboardAvoidingView, KeyboardAwareScrollView} from 'react-native-keyboard-controller';
import type * as Contract from './types';

const BELOW_FIELD = 24;

export const KeyboardScroll: Contract.KeyboardScroll = props => (
  <KeyboardAwareScrollView bottomOffset={BELOW_FIELD} {...props} />
);

export const AboveKeyboard: Contract.AboveKeyboard = props => (
  // It must find out where on the screen it ends: headers and notches lie above it.
  <KeyboardAvoidingView behavior="padding" automaticOffset {...props} />
);
