import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import {Strings} from '@/languages/strings';

const BARS = [0, 1, 2, 3];

/** A loading indicator of four bars that grow in turn. */
export function BarsIndicator({size = 25, color}: {size?: number; color: string}) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver: true}),
    );
    loop.start();
    return () => loop.stop();
  }, [progress]);

  const bar = {width: size / 7, height: size, borderRadius: size / 14, backgroundColor: color};
  return (
    <View style={[styles.row, {width: size}]} role="progressbar" aria-label={Strings.LOADING}>
      {BARS.map(i => {
        const peak = 0.2 + i * 0.15;
        const scaleY = progress.interpolate({
          inputRange: [0, peak - 0.2, peak, peak + 0.2, 1],
          outputRange: [0.4, 0.4, 1, 0.4, 0.4],
        });
        return <Animated.View key={i} style={[bar, {transform: [{scaleY}]}]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', justifyContent: 'space-between'}});
