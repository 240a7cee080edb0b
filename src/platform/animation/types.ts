import type {AnimationObject} from 'lottie-react-native';

/** The animation plays automatically and fills its parent. */
export type PlayerProps = {source: AnimationObject; loop?: boolean; speed?: number};
