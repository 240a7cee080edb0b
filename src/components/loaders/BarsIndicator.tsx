/*
 * Drives four bars from one looping value, giving each bar its own stretch of the cycle in which
 * to grow and shrink.
 */
import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import {Strings} from '@/languages/strings';

const BARS = [0, 1, 2, 3];
/**
 * Bars are a seventh of this wide, so four bars and three equal gaps fill the row.
 */
const SIZE = 25;

/** A loading indicator of four bars that grow in turn. */
export function BarsIndicator({color}: {color: string}) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver: true}),
    );
    loop.start();
    // Without this the loop would go on after the indicator unmounts.
    return () => loop.stop();
  }, [progress]);

  return (
    <View style={styles.row} role="progressbar" aria-label={Strings.LOADING}>
      {BARS.map(i => {
        // The peaks are at 0.2, 0.35, 0.5 and 0.65 of the 1000 ms cycle. The last bar rises from
        // 0.45 and is back at 0.4 of its height by 0.85, so the loop restarts without a jump.
        const peak = 0.2 + i * 0.15;
        const scaleY = progress.interpolate({
          inputRange: [0, peak - 0.2, peak, peak + 0.2, 1],
          outputRange: [0.4, 0.4, 1, 0.4, 0.4],
        });
        return (
          <Animated.View key={i} style={[styles.bar, {backgroundColor: color, transform: [{scaleY}]}]} />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', width: SIZE},
  bar: {width: SIZE / 7, height: SIZE, borderRadius: SIZE / 14},
});
