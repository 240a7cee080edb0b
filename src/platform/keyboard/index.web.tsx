import {ScrollView, View} from 'react-native';
import type {KeyboardAvoiderComponent, KeyboardScrollComponent} from './types';

/** Browsers scroll the focused input into view themselves. */
export const KeyboardScroll: KeyboardScrollComponent = props => <ScrollView {...props} />;

export const KeyboardAvoider: KeyboardAvoiderComponent = ({enabled: _, ...props}) => <View {...props} />;
