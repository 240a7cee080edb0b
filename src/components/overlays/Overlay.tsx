import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {use, useEffect, useLayoutEffect, useState, type ReactNode} from 'react';
import {Animated, Easing, Keyboard, Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {AboveKeyboard} from '@/platform/keyboard';
import {fill} from '@/theme/common';
import {height} from '@/theme/sizes';
import {tapGuard} from '@/utils/tapGuard';
import {useIsScreenFocused} from '@/utils/focus/useIsScreenFocused';
import {overlays} from './layers';

type Props = {
  visible: boolean;
  /** The back button or gesture. Without it they do nothing here and do not reach what lies below. */
  onBack?: () => void;
  onBackdropPress?: () => void;
  place?: 'centre' | 'bottom';
  motion?: 'grow' | 'rise' | 'none';
  /** Milliseconds. */
  duration?: number;
  backdrop?: string;
  /** What is in it is a `KeyboardScroll`. */
  scrolls?: boolean;
  children: ReactNode;
};

/**
 * Draws over the whole app, with a dimmed ground behind, as long as its screen is in front. Everything that covers the
 * screen goes through here and not through the phone's own modal windows: those cannot lie on each other on an iPhone,
 * hide messages, and know neither the phone frame nor the writing direction of the browser.
 */
export function Overlay({
  visible: isWanted,
  onBack,
  onBackdropPress,
  place = 'centre',
  motion = place === 'bottom' ? 'rise' : 'grow',
  duration = 220,
  backdrop = 'rgba(0, 0, 0, 0.5)',
  scrolls = false,
  children,
}: Props) {
  const [id] = useState(overlays.newId);
  const [shown] = useState(() => new Animated.Value(0));
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const isInFront = useIsScreenFocused(); // an ended session or a scanned code opens a page by itself
  const visible = isWanted && isInFront;

  useLayoutEffect(() => {
    if (!visible) return;
    const content = (
      <Panel {...{shown, onBackdropPress, place, motion, backdrop, scrolls}}>
        <NavigationContext value={navigation}>
          <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
        </NavigationContext>
      </Panel>
    );
    overlays.draw({id, content, onBack, leaving: false});
  });

  useEffect(() => {
    if (visible) Keyboard.dismiss();
    else if (overlays.has(id)) overlays.leave(id);
    else return; // never shown
    if (motion !== 'none') tapGuard.begin();
    const move = Animated.timing(shown, {
      toValue: visible ? 1 : 0,
      duration: motion === 'none' ? 0 : duration,
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: true,
    });
    move.start(({finished}) => {
      if (finished && !visible) overlays.remove(id);
    });
    return () => move.stop();
  }, [visible, id, shown, duration, motion]);

  useEffect(() => () => overlays.remove(id), [id]);

  return null;
}

type PanelProps = Omit<Props, 'visible' | 'onBack' | 'duration'> & {
  shown: Animated.Value;
};

function Panel({shown, onBackdropPress, place, motion, backdrop, scrolls, children}: PanelProps) {
  const {top} = useSafeAreaInsets();
  const slide = shown.interpolate({inputRange: [0, 1], outputRange: [height, 0]});
  const grow = shown.interpolate({inputRange: [0, 1], outputRange: [0.94, 1]});
  return (
    <AboveKeyboard
      enabled={!scrolls}
      // The keyboard pushes a high sheet up, but not under the notch.
      style={[styles.panel, place === 'bottom' && [styles.bottom, {paddingTop: top}]]}
    >
      <Animated.View style={[fill, {backgroundColor: backdrop, opacity: shown}]}>
        <Pressable style={fill} onPress={onBackdropPress} accessible={false} tabIndex={-1} />
      </Animated.View>
      <Animated.View
        pointerEvents="box-none"
        style={[
          styles.content,
          motion === 'rise'
            ? {transform: [{translateY: slide}]}
            : {opacity: shown, transform: [{scale: grow}]},
        ]}
      >
        <View
          accessibilityViewIsModal
          role="dialog"
          aria-modal
          pointerEvents="box-none"
          style={styles.shrinks}
        >
          {children}
        </View>
      </Animated.View>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  panel: {...fill, justifyContent: 'center'},
  bottom: {justifyContent: 'flex-end'},
  content: {flexShrink: 1},
  shrinks: {flexShrink: 1},
});
