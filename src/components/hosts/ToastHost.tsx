import {useEffect, useState} from 'react';
import {AccessibilityInfo, Animated, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {toasts} from '@/utils/feedback/messages';

export function ToastHost() {
  const [newest, setNewest] = useState<{text: string; number: number}>();
  useEffect(() => toasts.listen(text => setNewest(old => ({text, number: (old?.number ?? 0) + 1}))), []);
  return newest ? <Note key={newest.number} text={newest.text} /> : null;
}

function Note({text}: {text: string}) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    AccessibilityInfo.announceForAccessibility(text);
    const fade = (toValue: number) => Animated.timing(shown, {toValue, duration: 180, useNativeDriver: true});
    const show = Animated.sequence([fade(1), Animated.delay(2000 + text.length * 30), fade(0)]);
    show.start();
    return () => show.stop();
  }, [shown, text]);
  return (
    <Animated.View pointerEvents="none" style={[styles.place, {bottom: bottom + 90, opacity: shown}]}>
      <Text role="status" style={styles.note}>
        {text}
      </Text>
    </Animated.View>
  );
}

const useStyles = makeStyles(t => ({
  place: {position: 'absolute', start: 24, end: 24, alignItems: 'center'},
  note: {
    ...t.type('medium', 12, '#FFFFFF'),
    overflow: 'hidden',
    borderRadius: 22,
    paddingHorizontal: moderateScale(18),
    paddingVertical: moderateScale(11),
    backgroundColor: t.dark ? '#47474B' : '#26282B',
    textAlign: 'center',
  },
}));
