import {ScrollView} from 'react-native';
import type {KeyboardScroll as Contract} from './types';

/** Browsers move the field in use into view by themselves. */
export const KeyboardScroll: Contract = props => <ScrollView {...props} />;
