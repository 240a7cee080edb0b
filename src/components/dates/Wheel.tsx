import {useEffect, useRef, useState} from 'react';
import {ScrollView, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {makeStyles} from '@/theme/styles';
import {useStableCallback} from '@/utils/useStableCallback';
import {snapTo} from './snap';

const ROW = 40;
/** Rows seen above and below the chosen one. */
const AROUND = 2;

type Props = {
  /** What is chosen here, for who cannot see it. */
  label: string;
  values: readonly string[];
  index: number;
  onChange: (index: number) => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** A column that turns until the wanted value stands in the middle. */
export function Wheel({label, values, index, onChange, color, style}: Props) {
  const styles = useStyles();
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(-1);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [turns, setTurns] = useState(0);

  // The owner may not take a value, because it is too early: then the wheel turns back.
  useEffect(() => {
    const wanted = index * ROW;
    if (Math.abs(offset.current - wanted) < 1) return;
    scroll.current?.scrollTo({y: wanted, animated: offset.current >= 0});
    offset.current = wanted;
  }, [index, turns, values.length]);

  useEffect(() => () => clearTimeout(rest.current), []);

  // Another wheel may come to rest just before this one: its value must not be taken back.
  const settle = useStableCallback(() => {
    const chosen = Math.min(values.length - 1, Math.max(0, Math.round(offset.current / ROW)));
    if (chosen !== index) onChange(chosen);
    setTurns(turns + 1);
  });

  // A browser rests where a child begins: one tall space would leave no rest for the second value.
  const blanks = (side: string) =>
    Array.from({length: AROUND}, (_, i) => <View key={`${side}${i}`} style={styles.blank} />);

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuetext={values[index]}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      onAccessibilityAction={({nativeEvent}) => {
        const next = index + (nativeEvent.actionName === 'increment' ? 1 : -1);
        if (values[next] !== undefined) onChange(next);
      }}
      style={[styles.wheel, style]}
    >
      <ScrollView
        ref={scroll}
        {...snapTo(ROW)}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => {
          offset.current = nativeEvent.contentOffset.y;
          clearTimeout(rest.current);
          rest.current = setTimeout(settle, 140);
        }}
      >
        {blanks('above')}
        {values.map((value, i) => (
          <Text
            key={i}
            numberOfLines={1}
            maxFontSizeMultiplier={1.3}
            onPress={() => onChange(i)}
            style={[styles.value, i === index && styles.chosen, color ? {color} : undefined]}
          >
            {value}
          </Text>
        ))}
        {blanks('below')}
      </ScrollView>
    </View>
  );
}

const wheelHeight = ROW * (AROUND * 2 + 1);
export const wheelRow = ROW;

const useStyles = makeStyles(t => ({
  wheel: {height: wheelHeight, flex: 1},
  blank: {height: ROW},
  value: {...t.type('regular', 14, t.textFaint), height: ROW, lineHeight: ROW, textAlign: 'center'},
  chosen: {fontFamily: t.fonts.bold, color: t.text},
}));
