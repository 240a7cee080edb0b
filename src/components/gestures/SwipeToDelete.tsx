/*
 * Slides a row aside to reveal a delete icon behind it, and calls `onDelete` if it is released far
 * enough out. One shared value, `distance`, drives both the row's position and the panel's
 * opacity. It returns to 0 after every swipe, whether or not the row was deleted.
 */
import type {ReactNode} from 'react';
import {Image, StyleSheet} from 'react-native';
import {Gesture, GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {mix} from '@/theme/contrast';
import {rightToLeft} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {onDelete: () => void; disabled?: boolean; children: ReactNode};

/** Most of the screen's width, because the row is deleted without a confirmation. */
const DELETE_DISTANCE = width / 1.4;

/** A row that is deleted by a long swipe towards the start edge. It slides back: the parent removes it. */
export function SwipeToDelete({onDelete, disabled = false, children}: Props) {
  const styles = useStyles();
  // The sign of a swipe towards the start edge. Multiplying by it makes `distance` positive in
  // both layouts: from left to right, a translation of -50 gives 50, and one of 20 is clamped to
  // 0.
  const direction = rightToLeft ? 1 : -1;
  const distance = useSharedValue(0);

  // Starts only after 12 points in the delete direction, and gives up after 12 points vertically
  // so that a list can scroll.
  const pan = Gesture.Pan()
    .enabled(!disabled)
    .activeOffsetX(direction * 12)
    .failOffsetY([-12, 12])
    .onUpdate(({translationX}) => distance.set(Math.max(0, direction * translationX)))
    .onEnd((_, isCompleted) => {
      // A cancelled gesture never deletes. The distance must be read before the next line starts
      // to reset it. On a screen 420 wide, the row has to pass 300.
      if (isCompleted && distance.get() > DELETE_DISTANCE) scheduleOnRN(onDelete);
      distance.set(withTiming(0));
    });
  const rowStyle = useAnimatedStyle(() => ({transform: [{translateX: direction * distance.get()}]}));
  // Fades in over the first 40 points, so 10 points give 0.25, and hides the panel at rest.
  const panelStyle = useAnimatedStyle(() => ({opacity: Math.min(1, distance.get() / 40)}));

  return (
    <GestureHandlerRootView style={styles.container}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.panel, panelStyle]}>
        <Image source={ImageMap.deleteRed} style={styles.icon} />
      </Animated.View>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View style={[styles.row, rowStyle]}>{children}</Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const useStyles = makeStyles(t => ({
  container: {overflow: 'hidden'},
  panel: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingEnd: moderateScale(16),
    backgroundColor: mix(t.danger, t.surface, 0.2),
  },
  icon: {width: moderateScale(20), height: moderateScale(20), tintColor: t.danger, resizeMode: 'contain'},
  row: {backgroundColor: t.surface},
}));
