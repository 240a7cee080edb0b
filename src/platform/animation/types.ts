import type {AnimationObject} from 'lottie-react-native';

/** Plays at once, and fills the view around it. */
export type PlayerProps = {source: AnimationObject; loop?: boolean; speed?: number};
