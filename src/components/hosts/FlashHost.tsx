/*
 * Shows short messages that slide in from the top and leave by themselves. `FlashHost` listens to
 * `flashes` and gives each message a new id, used as the key, so `FlashMessage` mounts afresh with
 * its own animation. The message then announces itself, slides in, waits for its reading time and
 * slides out.
 */
import {useEffect, useState} from 'react';
import {AccessibilityInfo, Animated, Easing, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {moderateScale, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {flashes, type Flash} from '@/utils/feedback/messages';

/** Returns how long a message stays visible, e.g. six seconds for 100 characters. */
const readingTimeMs = (text: string) => 2500 + Math.min(text.length * 35, 5000);

/** Shows one flash message at a time. A new message replaces the current one. */
export function FlashHost() {
  // The id makes a repeated message with the same text count as new; without it the old animation
  // would carry on.
  const [latest, setLatest] = useState<{flash: Flash; id: number}>();
  useEffect(() => flashes.listen(flash => setLatest(previous => ({flash, id: (previous?.id ?? 0) + 1}))), []);
  return latest ? <FlashMessage key={latest.id} {...latest.flash} /> : null;
}

function FlashMessage({kind, text}: Flash) {
  const styles = useStyles();
  const {top} = useSafeAreaInsets();
  // The initializer function creates the value once, so later renders keep the same animation
  // state.
  const [progress] = useState(() => new Animated.Value(0));
  const [isDismissed, setDismissed] = useState(false);

  useEffect(() => {
    AccessibilityInfo.announceForAccessibility(text);
    const animateTo = (toValue: number) =>
      Animated.timing(progress, {
        toValue,
        duration: 220,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: true,
      });
    // A text of 8 characters stays for 2500 + 280 = 2780 ms, plus 220 ms for each slide. From 143
    // characters on, the reading time is 7500 ms.
    const animation = Animated.sequence([animateTo(1), Animated.delay(readingTimeMs(text)), animateTo(0)]);
    // `finished` is false when the animation is stopped, so the cleanup below doesn't set state on
    // a message that is being replaced.
    animation.start(({finished}) => finished && setDismissed(true));
    return () => animation.stop();
  }, [progress, text]);

  if (isDismissed) return null;
  // At 0 the card sits 160 points higher, out of view above the screen.
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [-160, 0]});
  return (
    <Animated.View
      role="alert"
      pointerEvents="none" // it covers the header, whose buttons must stay usable
      style={[styles.card, styles[kind], {top: top + 8, transform: [{translateY}]}]}
    >
      <Text style={styles.text}>{text}</Text>
    </Animated.View>
  );
}

/**
 * `danger`, `success` and `info` are looked up by the message's `kind`, so a new kind needs an
 * entry here.
 */
const useStyles = makeStyles(t => ({
  card: {
    position: 'absolute',
    start: 12,
    end: 12,
    borderRadius: t.radius.lg,
    paddingHorizontal: moderateScale(18),
    paddingVertical: moderateScale(14),
    boxShadow: '0 6px 20px rgba(0, 0, 0, 0.2)',
  },
  text: {...t.type('medium', 13, '#FFFFFF'), lineHeight: textScale(18)},
  danger: {backgroundColor: '#C62828'},
  success: {backgroundColor: '#2E7D32'},
  info: {backgroundColor: '#1565C0'},
}));
