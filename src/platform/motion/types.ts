import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

/** `Pulse` fades its children in and out while it is mounted. */
export type PulseProps = {style?: StyleProp<ViewStyle>; children: ReactNode};
