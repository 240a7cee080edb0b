import {useEffect, useState} from 'react';
import {AccessibilityInfo, Animated, Easing, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {moderateScale, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {flashes, type Flash} from '@/utils/feedback/messages';
import {Tap} from '../Tap';

/** Long enough to read: a text of 100 letters stays for six seconds. */
const readingTime = (text: string) => 2500 + Math.min(text.length * 35, 5000);

/** The newest message is the one that counts: it takes the place of the one before. */
export function FlashHost() {
  const [newest, setNewest] = useState<{flash: Flash; number: number}>();
  useEffect(() => flashes.listen(flash => setNewest(old => ({flash, number: (old?.number ?? 0) + 1}))), []);
  return newest ? <Message key={newest.number} {...newest.flash} /> : null;
}

function Message({kind, text}: Flash) {
  const styles = useStyles();
  const {top} = useSafeAreaInsets();
  const [shown] = useState(() => new Animated.Value(0));
  const [over, setOver] = useState(false);

  useEffect(() => {
    AccessibilityInfo.announceForAccessibility(text);
    const move = (toValue: number) =>
      Animated.timing(shown, {
        toValue,
        duration: 220,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: true,
      });
    const show = Animated.sequence([move(1), Animated.delay(readingTime(text)), move(0)]);
    show.start(({finished}) => finished && setOver(true));
    return () => show.stop();
  }, [shown, text]);

  if (over) return null;
  const translateY = shown.interpolate({inputRange: [0, 1], outputRange: [-160, 0]});
  return (
    <Animated.View pointerEvents="box-none" style={[styles.place, {top: top + 8, transform: [{translateY}]}]}>
      <Tap role="alert" onPress={() => setOver(true)} style={[styles.card, styles[kind]]}>
        <Text style={styles.text}>{text}</Text>
      </Tap>
    </Animated.View>
  );
}

const useStyles = makeStyles(t => ({
  place: {position: 'absolute', start: 12, end: 12},
  card: {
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
