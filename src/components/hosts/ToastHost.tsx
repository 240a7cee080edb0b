/*
 * Shows short messages near the bottom of the screen, one at a time. The host subscribes to
 * `toasts` on mount and keeps just the latest text, which mounts a message that announces itself
 * to screen readers, fades in, holds and fades out. Nothing reports the end of the fade: the
 * message stays mounted at zero opacity until the next one replaces it.
 */
import {useEffect, useState} from 'react';
import {AccessibilityInfo, Animated, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {toasts} from '@/utils/feedback/messages';

export function ToastHost() {
  const [latest, setLatest] = useState<{text: string; id: number}>();
  // The id makes a repeated text count as new: "Saved" sent twice gets ids 1 and 2, so the key
  // changes and the animation plays again from the start.
  useEffect(() => toasts.listen(text => setLatest(previous => ({text, id: (previous?.id ?? 0) + 1}))), []);
  return latest ? <Toast key={latest.id} text={latest.text} /> : null;
}

function Toast({text}: {text: string}) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    AccessibilityInfo.announceForAccessibility(text);
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {toValue, duration: 180, useNativeDriver: true});
    // Longer texts hold for longer: 20 characters stay for 2000 + 20 * 30 = 2600 ms between the
    // fades.
    const animation = Animated.sequence([fadeTo(1), Animated.delay(2000 + text.length * 30), fadeTo(0)]);
    animation.start();
    return () => animation.stop();
  }, [opacity, text]);
  return (
    <Animated.View pointerEvents="none" style={[styles.container, {bottom: bottom + 90, opacity}]}>
      <Text role="status" style={styles.toast}>
        {text}
      </Text>
    </Animated.View>
  );
}

const useStyles = makeStyles(t => ({
  container: {position: 'absolute', start: 24, end: 24, alignItems: 'center'},
  toast: {
    ...t.type('medium', 12, '#FFFFFF'),
    overflow: 'hidden',
    borderRadius: t.radius.xxl,
    paddingHorizontal: moderateScale(18),
    paddingVertical: moderateScale(11),
    backgroundColor: t.dark ? '#47474B' : '#26282B',
    textAlign: 'center',
  },
}));
