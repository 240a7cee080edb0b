/*
 * Draws a row of `count` dots and widens the one whose index equals `active`.
 */
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {makeStyles} from '@/theme/styles';

type Props = {count: number; active: number; style?: StyleProp<ViewStyle>; dotStyle?: StyleProp<ViewStyle>};

/** The page indicator of a carousel. */
export function Dots({count, active, style, dotStyle}: Props) {
  const styles = useStyles();
  return (
    <View aria-hidden style={[styles.row, style]}>
      {Array.from({length: count}, (_, dot) => (
        <View key={dot} style={[styles.dot, dot === active && styles.active, dotStyle]} />
      ))}
    </View>
  );
}

/**
 * The total width stays constant as the active dot moves: three dots take 18 + 7 + 7 plus two gaps
 * of 6, which is 44.
 */
const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 6},
  dot: {width: 7, height: 7, borderRadius: t.radius.full, backgroundColor: t.textMuted, opacity: 0.35},
  active: {width: 18, backgroundColor: t.accent, opacity: 1},
}));
