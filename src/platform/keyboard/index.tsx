import {KeyboardAwareScrollView} from 'react-native-keyboard-controller';
import type {KeyboardScroll as Contract} from './types';

const BELOW_FIELD = 24;

export const KeyboardScroll: Contract = props => <KeyboardAwareScrollView bottomOffset={BELOW_FIELD} {...props} />;
