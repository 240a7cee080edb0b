import type {AnimationObject} from 'lottie-react-native';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {Player} from '@/platform/animation';
import {tinted} from '@/theme/animations';

type Props = {
  /** One of `LoaderAnimations`. */
  source: AnimationObject;
  /** The colour of its first layer, or of the layers named. */
  tint?: string;
  layers?: readonly string[];
  loop?: boolean;
  speed?: number;
  /** Must give it a size. */
  style: StyleProp<ViewStyle>;
};

/** A small vector animation. It is decoration: what it means is said beside it. */
export const Animation = ({source, tint, layers, loop = true, speed, style}: Props) => (
  <View aria-hidden style={style}>
    <Player source={tint ? tinted(source, tint, layers) : source} loop={loop} speed={speed} />
  </View>
);
