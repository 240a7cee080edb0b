import {useEffect, useState} from 'react';
import {Animated, Easing} from 'react-native';
import type {PulseProps} from './types';

export function Pulse({style, children}: PulseProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 700,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      });
    const animation = Animated.loop(Animated.sequence([fadeTo(0.55), fadeTo(1)]));
    animation.start();
    return () => animation.stop();
  }, [opacity]);
  return (
    <Animated.View aria-hidden style={[{opacity}, style]}>
      {children}
    </Animated.View>
  );
}
