/*
 * Shows one picture on a full-screen page that can be pinched, double-tapped and, while enlarged,
 * dragged. The gestures write shared values that drive the transform without a React render. Each
 * pinch or double tap ends in `zoomTo`, which stores the resting scale for the next gesture and
 * updates `isZoomed`, which in turn switches panning on or off.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Gesture, GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {Picture} from '@/components/pictures/Picture';
import type {ImageRef} from '@/domain/image';
import {height, width} from '@/theme/sizes';

const MAX_SCALE = 4;
const DOUBLE_TAP_SCALE = 2.5;

/** The lazily loaded implementation of `ZoomablePicture`. */
export function PinchZoomPicture({source}: {source: ImageRef | undefined}) {
  const [isZoomed, setZoomed] = useState(false);
  const scale = useSharedValue(1);
  // The scale at which the last gesture ended. `event.scale` starts again at 1 for each pinch, so
  // it is multiplied by this: 2 saved and 1.5 pinched gives 3.
  const savedScale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const zoomTo = (target: number) => {
    'worklet';
    savedScale.set(target);
    scale.set(withTiming(target));
    // Back at normal size, panning is off, so an offset left here could not be dragged back.
    if (target === 1) {
      x.set(withTiming(0));
      y.set(withTiming(0));
    }
    // Gesture callbacks run on the UI thread, but React state must be set on the React Native one.
    scheduleOnRN(setZoomed, target > 1);
  };
  const pinch = Gesture.Pinch()
    .onUpdate(event => scale.set(Math.min(MAX_SCALE, savedScale.get() * event.scale)))
    .onEnd(() => zoomTo(Math.max(1, scale.get())));
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => zoomTo(savedScale.get() > 1 ? 1 : DOUBLE_TAP_SCALE));
  // Pan only while zoomed in. Otherwise a swipe must go to the next page.
  const pan = Gesture.Pan()
    .enabled(isZoomed)
    .onChange(({changeX, changeY}) => {
      x.set(x.get() + changeX);
      y.set(y.get() + changeY);
    });
  // Translating before scaling keeps the offset in screen points, so the picture follows the
  // finger at any zoom.
  const animatedStyle = useAnimatedStyle(() => ({
    transform: [{translateX: x.get()}, {translateY: y.get()}, {scale: scale.get()}],
  }));

  return (
    <GestureHandlerRootView style={styles.page}>
      <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}>
        <Animated.View style={[styles.page, animatedStyle]}>
          <Picture source={source} width={width} height={width} contentFit="contain" style={styles.image} />
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  page: {width, height, justifyContent: 'center'},
  image: {backgroundColor: 'transparent'},
});
