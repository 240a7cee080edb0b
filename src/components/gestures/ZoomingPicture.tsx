/*
 * Shows a picture that can be enlarged and moved. The gestures write shared values, which the
 * animated style combines into one transform. When a pinch or double tap ends, `rest` settles the
 * scale, remembers it for the next gesture and tells React whether one-finger movement is enabled.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Gesture, GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {Picture} from '@/components/pictures/Picture';
import type {ImageRef} from '@/domain/image';
import {height, width} from '@/theme/sizes';

const MOST = 4;
const TWICE_TAPPED = 2.5;

/** Two fingers or two taps bring it nearer; one finger then moves it about. */
export function ZoomingPicture({of}: {of: ImageRef | undefined}) {
  const [isNear, setNear] = useState(false);
  const size = useSharedValue(1);
  // The scale at which the last gesture ended. A pinch reports its scale from 1 again, so it is
  // multiplied by this: 2 times 1.5 gives 3, while 2 times 3 stops at 4.
  const before = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const rest = (at: number) => {
    'worklet';
    before.set(at);
    size.set(withTiming(at));
    // At normal size the picture also returns to the centre, as it can't be moved there.
    if (at === 1) {
      x.set(withTiming(0));
      y.set(withTiming(0));
    }
    // Gesture callbacks run on the UI thread, but React state must be set on the JS thread.
    scheduleOnRN(setNear, at > 1);
  };
  const pinch = Gesture.Pinch()
    .onUpdate(({scale}) => size.set(Math.min(MOST, before.get() * scale)))
    .onEnd(() => rest(Math.max(1, size.get())));
  const twoTaps = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => rest(before.get() > 1 ? 1 : TWICE_TAPPED));
  // Only then: otherwise one finger turns the page.
  const move = Gesture.Pan()
    .enabled(isNear)
    .onChange(({changeX, changeY}) => {
      x.set(x.get() + changeX);
      y.set(y.get() + changeY);
    });
  // Moving comes before scaling, so the picture follows the finger one to one at any scale.
  const place = useAnimatedStyle(() => ({
    transform: [{translateX: x.get()}, {translateY: y.get()}, {scale: size.get()}],
  }));

  return (
    <GestureHandlerRootView style={styles.page}>
      <GestureDetector gesture={Gesture.Simultaneous(pinch, move, twoTaps)}>
        <Animated.View style={[styles.page, place]}>
          <Picture of={of} width={width} height={width} contentFit="contain" style={styles.picture} />
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  page: {width, height, justifyContent: 'center'},
  picture: {backgroundColor: 'transparent'},
});
