/*
 * Renders the animation directly; `autoPlay` follows the spread, so props cannot turn it off.
 */
import Lottie from 'lottie-react-native';
import type {PlayerProps} from './types';

const fullSize = {width: '100%', height: '100%'} as const;

export const Player = (props: PlayerProps) => <Lottie {...props} autoPlay style={fullSize} />;
