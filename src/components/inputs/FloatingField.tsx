/*
 * Draws a label that moves between a resting place over the input and a smaller one above the
 * text. Focus and the presence of a value decide which place applies, and one animated value from
 * 0 to 1 drives both the shift and the scale. Focus and validity also pick a highlight colour
 * shared by the label and the underline. Text handling is left to `BaseTextInput`.
 */
import {useEffect, useState} from 'react';
import {Animated, View, type StyleProp, type ViewStyle} from 'react-native';
import {rightToLeft} from '@/theme/direction';
import {moderateScale, moderateScaleVertical, renderedTextSize} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {BaseTextInput, type BaseTextInputProps} from './BaseTextInput';

type FloatingFieldProps = Omit<BaseTextInputProps, 'style'> & {
  /**
   * Also names the input for screen readers by default, because the drawn label is hidden from
   * them.
   */
  label?: string;
  underlineColor?: string;
  isInvalid?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A text input whose label sits where a placeholder would, and floats up while it has focus or a value. */
export function FloatingField({
  label,
  underlineColor = 'transparent',
  isInvalid = false,
  style,
  onFocus,
  onBlur,
  ...inputProps
}: FloatingFieldProps) {
  const {accent, danger, textMuted} = useTheme();
  const styles = useStyles();
  const [focused, setFocused] = useState(false);
  // Reads the `value` prop, not the native text, so a caller has to pass `value` for the label to
  // stay up after blur.
  const isFloating = Boolean(label) && (focused || Boolean(inputProps.value));
  // Starts at the matching end, so a prefilled field mounts with its label already up instead of
  // animating.
  const [progress] = useState(() => new Animated.Value(isFloating ? 1 : 0));

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isFloating ? 1 : 0,
      duration: 130,
      useNativeDriver: true,
    });
    animation.start();
    // Stopping keeps the progress reached so far, so a quick blur moves the label back from where
    // it is.
    return () => animation.stop();
  }, [progress, isFloating]);

  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [0, -renderedTextSize(11)]});
  // Size 13 shrinks to 13 * 0.82, about 10.7. `transformOrigin` holds the label's start edge in
  // place meanwhile.
  const scale = progress.interpolate({inputRange: [0, 1], outputRange: [1, 0.82]});
  const focusColour = focused ? accent : undefined;
  // An error outranks focus. With neither, this is undefined, and the label falls back to
  // `textMuted` and the underline to `underlineColor`.
  const highlight = isInvalid ? danger : focusColour;
  return (
    <View style={[styles.field, style]}>
      {label ? (
        <Animated.Text
          numberOfLines={1}
          aria-hidden
          style={[styles.label, {color: highlight ?? textMuted, transform: [{translateY}, {scale}]}]}
        >
          {label}
        </Animated.Text>
      ) : null}
      <BaseTextInput
        accessibilityLabel={label}
        {...inputProps}
        onFocus={event => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, label ? styles.belowLabel : undefined]}
      />
      <View style={[styles.underline, {backgroundColor: highlight ?? underlineColor}]} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  field: {
    minHeight: Math.max(moderateScaleVertical(58), renderedTextSize(49)),
    justifyContent: 'center',
    backgroundColor: t.surfaceVariant,
  },
  label: {
    ...t.type('regular', 13),
    position: 'absolute',
    start: moderateScale(14),
    end: moderateScale(14),
    pointerEvents: 'none',
    transformOrigin: rightToLeft ? 'right' : 'left',
  },
  input: {paddingHorizontal: moderateScale(14)},
  belowLabel: {paddingTop: renderedTextSize(14)},
  underline: {position: 'absolute', start: 0, end: 0, bottom: 0, height: 2},
}));
