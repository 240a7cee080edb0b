import type {AnimationObject} from 'lottie-react-native';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {Player} from '@/platform/animation';
import {tinted} from '@/theme/animations';

type Props = {
  /** One of `LoaderAnimations`. */
  source: AnimationObject;
  /** Recolours the layers named in `layers`, or the first layer by default. */
  tint?: string;
  layers?: readonly string[];
  loop?: boolean;
  speed?: number;
  /** Must set a width and a height. */
  style: StyleProp<ViewStyle>;
};

/** A decorative vector animation. It is hidden from screen readers, so put any meaning in text next to it. */
export const Animation = ({source, tint, layers, loop = true, speed, style}: Props) => (
  <View aria-hidden style={style}>
    <Player source={tint ? tinted(source, tint, layers) : source} loop={loop} speed={speed} />
  </View>
);
