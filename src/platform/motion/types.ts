import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

/** `Pulse` fades its children in and out while it is mounted. */
export type PulseProps = {style?: StyleProp<ViewStyle>; children: ReactNode};

/** `FadeInUp` fades and slides its children in once, shortly after it mounts. */
export type FadeInUpProps = PulseProps;

export const FADE_IN_UP = {delay: 200, duration: 300, distance: 24};
