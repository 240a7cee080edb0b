import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

/** Fades softly in and out for as long as it is there. */
export type BreathProps = {style?: StyleProp<ViewStyle>; children: ReactNode};
