import {createContext, use, type ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';

const Within = createContext(false);

const breath = {
  animationName: {from: {opacity: 1}, to: {opacity: 0.55}},
  animationDuration: '700ms',
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

/** Lets everything inside fade softly in and out. However deep skeletons are nested, one view is animated. */
export function Breathing({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
  const isInside = use(Within);
  if (isInside) return <View style={style}>{children}</View>;
  return (
    <Within value>
      <Animated.View aria-hidden style={[breath, style]}>
        {children}
      </Animated.View>
    </Within>
  );
}
