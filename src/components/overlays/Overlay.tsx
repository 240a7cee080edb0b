import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {use, useEffect, useLayoutEffect, useState, type ReactNode} from 'react';
import {Animated, Easing, Keyboard, Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {KeyboardAvoider} from '@/platform/keyboard';
import {fill} from '@/theme/common';
import {height} from '@/theme/sizes';
import {useIsScreenFocused} from '@/utils/focus/useIsScreenFocused';
import {tapGuard} from '@/utils/tapGuard';
import {overlays} from './layers';

type Props = {
  /** The dialog's name for screen readers. */
  label: string;
  visible: boolean;
  /** Called on a back press or gesture. Without it, the event is ignored and not passed on. */
  onBack?: () => void;
  onBackdropPress?: () => void;
  position?: 'centre' | 'bottom';
  animation?: 'scale' | 'slide' | 'none';
  /** In milliseconds. */
  duration?: number;
  backdropColor?: string;
  /** Set this if the content is a `KeyboardScroll`, which avoids the keyboard itself. */
  hasKeyboardScroll?: boolean;
  children: ReactNode;
};

/**
 * Renders its children above the whole app, over a dimmed backdrop, while its screen is focused. Use it
 * instead of React Native's `Modal`, which can't be stacked on iOS, covers flash messages, and on the web
 * ignores the phone frame and the layout direction.
 */
export function Overlay(props: Props) {
  // Mounted when first shown. Every screen contains loaders that rarely are, and they would delay its first frame.
  const [hasBeenVisible, setHasBeenVisible] = useState(props.visible);
  if (props.visible && !hasBeenVisible) setHasBeenVisible(true);
  return hasBeenVisible ? <MountedOverlay {...props} /> : null;
}

function MountedOverlay({
  label,
  visible: visibleProp,
  onBack,
  onBackdropPress,
  position = 'centre',
  animation: animationProp,
  duration = 220,
  backdropColor = 'rgba(0, 0, 0, 0.5)',
  hasKeyboardScroll = false,
  children,
}: Props) {
  const animation = animationProp ?? (position === 'bottom' ? 'slide' : 'scale');
  const [id] = useState(overlays.createId);
  const [progress] = useState(() => new Animated.Value(0));
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  // An expired session or a scanned code can navigate away while the overlay is open.
  const isFocused = useIsScreenFocused();
  const visible = visibleProp && isFocused;

  useLayoutEffect(() => {
    if (!visible) return;
    const content = (
      <Panel {...{label, progress, onBackdropPress, position, animation, backdropColor, hasKeyboardScroll}}>
        <NavigationContext value={navigation}>
          <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
        </NavigationContext>
      </Panel>
    );
    overlays.upsert({id, content, onBack, leaving: false});
  });

  useEffect(() => {
    if (visible) Keyboard.dismiss();
    else if (overlays.has(id)) overlays.markLeaving(id);
    else return; // never shown
    if (animation !== 'none') tapGuard.begin();
    const transition = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: animation === 'none' ? 0 : duration,
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: true,
    });
    transition.start(({finished}) => {
      if (finished && !visible) overlays.remove(id);
    });
    return () => transition.stop();
  }, [visible, id, progress, duration, animation]);

  useEffect(() => () => overlays.remove(id), [id]);

  return null;
}

type PanelProps = Omit<Props, 'visible' | 'onBack' | 'duration'> & {
  progress: Animated.Value;
};

function Panel({
  label,
  progress,
  onBackdropPress,
  position,
  animation,
  backdropColor,
  hasKeyboardScroll,
  children,
}: PanelProps) {
  const {top} = useSafeAreaInsets();
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [height, 0]});
  const scale = progress.interpolate({inputRange: [0, 1], outputRange: [0.94, 1]});
  return (
    <KeyboardAvoider
      enabled={!hasKeyboardScroll}
      // The padding stops the keyboard from pushing a tall sheet under the notch.
      style={[styles.panel, position === 'bottom' && [styles.bottom, {paddingTop: top}]]}
    >
      <Animated.View style={[fill, {backgroundColor: backdropColor, opacity: progress}]}>
        <Pressable style={fill} onPress={onBackdropPress} accessible={false} tabIndex={-1} />
      </Animated.View>
      <Animated.View
        pointerEvents="box-none"
        style={[
          styles.content,
          animation === 'slide' ? {transform: [{translateY}]} : {opacity: progress, transform: [{scale}]},
        ]}
      >
        <View
          accessibilityViewIsModal
          role="dialog"
          aria-label={label}
          aria-modal
          pointerEvents="box-none"
          style={styles.shrink}
        >
          {children}
        </View>
      </Animated.View>
    </KeyboardAvoider>
  );
}

const styles = StyleSheet.create({
  panel: {...fill, justifyContent: 'center'},
  bottom: {justifyContent: 'flex-end'},
  content: {flexShrink: 1},
  shrink: {flexShrink: 1},
});
