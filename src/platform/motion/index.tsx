import {useEffect, useState} from 'react';
import {Animated, Easing} from 'react-native';
import type {BreathProps} from './types';

export function Breath({style, children}: BreathProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 700,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      });
    const breath = Animated.loop(Animated.sequence([to(0.55), to(1)]));
    breath.start();
    return () => breath.stop();
  }, [opacity]);
  return (
    <Animated.View aria-hidden style={[{opacity}, style]}>
      {children}
    </Animated.View>
  );
}
