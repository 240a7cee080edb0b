/*
 * Makes room for the keyboard with react-native-keyboard-controller. Both components spread the
 * caller's props last, so a caller can override the defaults set here, `enabled` included.
 */
import {KeyboardAvoidingView, KeyboardAwareScrollView} from 'react-native-keyboard-controller';
import type {KeyboardAvoiderComponent, KeyboardScrollComponent} from './types';

const GAP_BELOW_INPUT = 24;

export const KeyboardScroll: KeyboardScrollComponent = props => (
  <KeyboardAwareScrollView bottomOffset={GAP_BELOW_INPUT} {...props} />
);

export const KeyboardAvoider: KeyboardAvoiderComponent = props => (
  // `automaticOffset` accounts for the headers and notches above this view.
  <KeyboardAvoidingView behavior="padding" automaticOffset {...props} />
);
