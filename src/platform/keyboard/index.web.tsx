import {ScrollView, View} from 'react-native';
import type * as Contract from './types';

/** Browsers move the field in use into view by themselves. */
export const KeyboardScroll: Contract.KeyboardScroll = props => <ScrollView {...props} />;

export const AboveKeyboard: Contract.AboveKeyboard = ({enabled: _, ...props}) => <View {...props} />;
