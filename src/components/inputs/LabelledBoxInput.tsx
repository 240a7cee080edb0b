/*
 * Builds a labelled form field that works in two modes. By default it holds an editable input;
 * with `textViewOnly` it shows the value as text and, once `disabled` is false, acts as a single
 * button. `FieldPressable` wraps the label, the box and the error message, so a press on the label
 * counts too. `InputBox` draws the box and takes the props not used here.
 */
import {Text, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {FIELD_GAP, FieldError, useErrorStyle} from './FieldError';
import {FieldPressable} from './FieldPressable';
import {InputBox, type InputBoxProps} from './InputBox';

/**
 * The omitted styles and content are built here from the props below.
 */
type Props = Omit<InputBoxProps, 'boxStyle' | 'readOnlyContent' | 'rightIconStyle'> & {
  label?: string;
  subLabel?: string;
  error?: string;
  labelStyle?: StyleProp<TextStyle>;
  sublabelStyle?: StyleProp<TextStyle>;
  lableViewStyle?: StyleProp<ViewStyle>;
  marginBottomTxt?: number;
  containerStyle?: StyleProp<ViewStyle>;
  borderWidth?: number;
  marginBottom?: number;
  /** Tints the right icon. */
  tintColor?: string;
  /** Shows `value` as read-only text instead of an input. */
  textViewOnly?: boolean;
  /** The text colour. */
  color?: string;
  /** Disables `onPress` only, never typing. Pass false to make the whole field pressable. */
  disabled?: boolean;
  /**
   * Left out, a press on the field runs `onPressRight` instead. That matters in read-only mode,
   * where the right icon has no press handler of its own.
   */
  onPress?: () => void;
  mainStyle?: StyleProp<ViewStyle>;
};

/** A label above a bordered box that holds a text input, or a read-only value that opens a picker. */
export function LabelledBoxInput({
  label,
  subLabel,
  error,
  labelStyle,
  sublabelStyle,
  lableViewStyle,
  marginBottomTxt = 10,
  containerStyle,
  borderWidth = 1,
  marginBottom = FIELD_GAP,
  tintColor,
  textViewOnly,
  color,
  disabled = true,
  onPress,
  mainStyle,
  textInputStyle,
  ...rest
}: Props) {
  const styles = useStyles();
  const {textMuted} = useTheme();
  // Last in the box style, so an error's border colour and zero bottom margin win over
  // `containerStyle`.
  const errorStyle = useErrorStyle(error);
  // Comes before `textInputStyle` in both modes, so a colour given there wins over `color`.
  const colourStyle = color ? {color} : undefined;
  // Undefined makes `InputBox` render its input.
  const readOnly = textViewOnly ? (
    <Text style={[styles.readOnly, colourStyle, textInputStyle]}>{rest.value}</Text>
  ) : undefined;
  // Groups a pressable field into one element for screen readers, announced as "City, Paris" for
  // that label and value, or "Paris" without a label. An editable field must not be grouped, or
  // the input inside couldn't be reached on its own. While `disabled` is true, `FieldPressable`
  // drops these accessibility props.
  const isButton = Boolean(textViewOnly);
  return (
    <FieldPressable
      onPress={onPress ?? rest.onPressRight}
      disabled={disabled}
      accessible={isButton}
      accessibilityRole={isButton ? 'button' : undefined}
      accessibilityLabel={isButton ? [label, rest.value].filter(Boolean).join(', ') : undefined}
      style={mainStyle}
    >
      {label ? (
        <View style={[styles.labels, {marginBottom: marginBottomTxt}, lableViewStyle]}>
          <Text style={[styles.label, labelStyle]}>{label}</Text>
          {subLabel ? <Text style={[styles.subLabel, sublabelStyle]}>{subLabel}</Text> : null}
        </View>
      ) : null}
      <InputBox
        accessibilityLabel={label || rest.placeholder}
        {...rest}
        readOnlyContent={readOnly}
        rightIconStyle={{tintColor: tintColor || textMuted}}
        textInputStyle={[colourStyle, textInputStyle]}
        boxStyle={[{borderWidth, marginBottom}, containerStyle, errorStyle]}
      />
      <FieldError text={error} />
    </FieldPressable>
  );
}

/**
 * The label row wraps, so a sub-label that doesn't fit beside the label moves below it.
 */
const useStyles = makeStyles(t => ({
  labels: {flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', gap: 4},
  label: t.type('bold', 13),
  subLabel: t.type('regular', 13, t.textMuted),
  readOnly: {
    ...t.type('medium', 13),
    flex: 1,
    paddingHorizontal: 12,
    paddingVertical: moderateScaleVertical(10),
  },
}));
