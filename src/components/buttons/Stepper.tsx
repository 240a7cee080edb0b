import {ActivityIndicator, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {Tap} from '../Tap';

type Props = {
  quantity: number;
  onDecrement: () => void;
  /** Without this, + is disabled. */
  onIncrement: (() => void) | undefined;
  disabled?: boolean;
  /** Uses the primary colour instead of its tint. */
  isFilled?: boolean;
  /** Shows a spinner instead of the quantity. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A quantity between a minus and a plus button. */
export function Stepper({quantity, onDecrement, onIncrement, disabled, isFilled, isBusy, style}: Props) {
  const styles = useStyles();
  const {accent, onPrimary} = useTheme();
  const renderButton = (sign: string, onPress: (() => void) | undefined) => (
    <Tap
      onPress={onPress}
      disabled={disabled || !onPress}
      accessibilityLabel={sign}
      hitSlop={{top: 6, bottom: 6}}
      style={[styles.button, !onPress && styles.unavailable]}
    >
      <Text maxFontSizeMultiplier={1.3} style={[styles.sign, isFilled && styles.onFilled]}>
        {sign}
      </Text>
    </Tap>
  );
  return (
    <View style={[styles.container, isFilled && styles.filled, style]}>
      {renderButton('−', onDecrement)}
      {isBusy ? (
        <ActivityIndicator size="small" color={isFilled ? onPrimary : accent} />
      ) : (
        <Text
          maxFontSizeMultiplier={1.3}
          aria-live="polite"
          style={[styles.quantity, isFilled && styles.onFilled]}
        >
          {quantity}
        </Text>
      )}
      {renderButton('+', onIncrement)}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 38,
    borderRadius: t.radius.md,
    backgroundColor: t.tint,
  },
  filled: {backgroundColor: t.primary},
  onFilled: {color: t.onPrimary},
  button: {flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center'},
  unavailable: {opacity: 0.3},
  sign: t.type('medium', 16, t.accent),
  quantity: {...t.type('medium', 13), minWidth: 20, textAlign: 'center'},
}));
