import {useEffect, useRef, useState} from 'react';
import {PixelRatio, ScrollView, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {makeStyles} from '@/theme/styles';
import {useStableCallback} from '@/utils/useStableCallback';
import {snapTo} from './snap';

export const ROW_HEIGHT = 40;
/** Number of rows visible above, and below, the selected one. */
const SIDE_ROWS = 2;

type Props = {
  /** Accessibility label. */
  label: string;
  values: readonly string[];
  index: number;
  /** Called for every value that reaches the middle, so that a button pressed during a fling gets the visible one. */
  onChange: (index: number) => void;
  /** Called when the wheel has stopped. Until then, it ignores changes of `index`. */
  onSettle?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A scrollable picker column. The value in the middle is the selected one. */
export function Wheel({label, values, index, onChange, onSettle, style}: Props) {
  const styles = useStyles();
  const scrollRef = useRef<ScrollView>(null);
  const offset = useRef(-1);
  /** True while an animation scrolls to `index`. The values on its way are not selected. */
  const isAnimating = useRef(false);
  const settleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [settleCount, setSettleCount] = useState(0);

  // Also runs after each scroll, so the wheel scrolls back if the parent rejects the new value.
  useEffect(() => {
    const target = index * ROW_HEIGHT;
    if (settleTimer.current !== undefined || Math.abs(offset.current - target) < 1) return;
    isAnimating.current = offset.current >= 0;
    scrollRef.current?.scrollTo({y: target, animated: isAnimating.current});
    offset.current = target;
  }, [index, settleCount, values.length]);

  useEffect(() => () => clearTimeout(settleTimer.current), []);

  const selectVisible = () => {
    const visible = Math.min(values.length - 1, Math.max(0, Math.round(offset.current / ROW_HEIGHT)));
    if (visible !== index) onChange(visible);
  };
  const scrollTo = useStableCallback((next: number) => {
    if (next === index || values[next] === undefined) return;
    clearTimeout(settleTimer.current);
    settleTimer.current = undefined;
    onChange(next);
  });
  // Must call the latest `onChange`: a stale one would undo the change of a wheel that settled just before.
  const handleSettle = useStableCallback(() => {
    settleTimer.current = undefined;
    isAnimating.current = false;
    selectVisible();
    onSettle?.();
    setSettleCount(settleCount + 1);
  });

  // One spacer per row: the browser snaps to the start of each child, so a single tall spacer would leave no
  // snap point for the second value.
  const renderSpacers = (side: string) =>
    Array.from({length: SIDE_ROWS}, (_, i) => <View key={`${side}${i}`} style={styles.spacer} />);

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuetext={values[index]}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      onAccessibilityAction={({nativeEvent}) =>
        scrollTo(index + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      style={[styles.wheel, style]}
    >
      <ScrollView
        ref={scrollRef}
        {...snapTo(ROW_HEIGHT)}
        nestedScrollEnabled
        tabIndex={0}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => {
          offset.current = nativeEvent.contentOffset.y;
          if (!isAnimating.current) selectVisible();
          clearTimeout(settleTimer.current);
          settleTimer.current = setTimeout(handleSettle, 140);
        }}
      >
        {renderSpacers('above')}
        {values.map((value, i) => (
          <Row key={i} i={i} value={value} isSelected={i === index} onPress={scrollTo} />
        ))}
        {renderSpacers('below')}
      </ScrollView>
    </View>
  );
}

type RowProps = {
  i: number;
  value: string;
  isSelected: boolean;
  onPress: (i: number) => void;
};

/** A component of its own, so that only two of a wheel's 365 days re-render while it scrolls by a row. */
function Row({i, value, isSelected, onPress}: RowProps) {
  const styles = useStyles();
  return (
    <Text
      numberOfLines={1}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      onPress={() => onPress(i)}
      style={[styles.value, isSelected && styles.selected]}
    >
      {value}
    </Text>
  );
}

const MAX_FONT_SCALE = 1.3;
const WHEEL_HEIGHT = ROW_HEIGHT * (SIDE_ROWS * 2 + 1);

const useStyles = makeStyles(t => ({
  wheel: {height: WHEEL_HEIGHT, flex: 1},
  spacer: {height: ROW_HEIGHT},
  value: {
    ...t.type('regular', 14, t.textMuted),
    height: ROW_HEIGHT,
    // Phones multiply the line height, but not the row's height, by the user's font scale.
    lineHeight: ROW_HEIGHT / Math.min(PixelRatio.getFontScale(), MAX_FONT_SCALE),
    textAlign: 'center',
  },
  selected: {fontFamily: t.fonts.bold, color: t.text},
}));
