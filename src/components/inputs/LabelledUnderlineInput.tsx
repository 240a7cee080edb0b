/*
 * Stacks a label row, an underlined text input and an error message inside one pressable wrapper.
 * The wrapper's press is off by default, while the icon beside the label has a press handler of
 * its own. The error text both styles the underline and fills the message. Props that are not
 * picked out by name go on to the text input.
 */
import {
  Image,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {hitSlopProp} from '@/theme/common';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Tap} from '../Tap';
import {TransformedText} from '../TransformedText';
import {BaseTextInput, type BaseTextInputProps} from './BaseTextInput';
import {FIELD_GAP, FieldError, useErrorStyle} from './FieldError';
import {FieldPressable} from './FieldPressable';

type Props = Omit<BaseTextInputProps, 'style'> & {
  label?: string;
  error?: string;
  labelStyle?: StyleProp<TextStyle>;
  lableViewStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the text input itself, whereas `containerStyle` styles the underlined frame around it.
   */
  txtInputStyle?: BaseTextInputProps['style'];
  marginBottom?: number;
  /** Shows `labelIconPath` after the label. */
  isLableIcon?: boolean;
  /**
   * Passing a source is enough to show the icon, because `isLableIcon` defaults to true. Without a
   * source there is no icon, whatever the flag says.
   */
  labelIconPath?: ImageSourcePropType;
  labelIconStyle?: StyleProp<ImageStyle>;
  /**
   * Runs on a press of the icon, not of the label's text, so it has no effect without
   * `labelIconPath`.
   */
  onPressLabel?: () => void;
  /** Disables `onPress` only, never typing. Pass false to make the whole field pressable. */
  disabled?: boolean;
  onPress?: () => void;
  mainStyle?: StyleProp<ViewStyle>;
};

/** A label above an underlined text input. */
export function LabelledUnderlineInput({
  label,
  error,
  labelStyle,
  lableViewStyle,
  containerStyle,
  txtInputStyle,
  marginBottom = FIELD_GAP,
  isLableIcon = true,
  labelIconPath,
  labelIconStyle,
  onPressLabel,
  disabled = true,
  onPress,
  mainStyle,
  ...inputProps
}: Props) {
  const styles = useStyles();
  const errorStyle = useErrorStyle(error);
  // Props before the spread are defaults that a caller can override, such as `autoCapitalize`. The
  // input's accessibility label uses `||`, so an empty label falls back too: with label '' and
  // placeholder 'City' it is 'City'. On the frame, `containerStyle` can replace the bottom margin,
  // but the error style comes last and wins.
  return (
    <FieldPressable onPress={onPress} disabled={disabled} accessibilityLabel={label} style={mainStyle}>
      <View style={[styles.labelRow, lableViewStyle]}>
        <TransformedText style={[styles.label, labelStyle]}>{label}</TransformedText>
        {isLableIcon && labelIconPath ? (
          <Tap onPress={onPressLabel} activeOpacity={0.8} hitSlop={hitSlopProp} accessibilityLabel={label}>
            <Image source={labelIconPath} style={labelIconStyle} />
          </Tap>
        ) : null}
      </View>
      <View style={[styles.frame, {marginBottom}, containerStyle, errorStyle]}>
        <BaseTextInput
          autoCapitalize="none"
          accessibilityLabel={label || inputProps.placeholder}
          {...inputProps}
          style={[styles.input, txtInputStyle]}
        />
      </View>
      <FieldError text={error} style={styles.error} />
    </FieldPressable>
  );
}

/**
 * The frame has a minimum height, not a fixed one, so taller content can stretch it.
 */
const useStyles = makeStyles(t => ({
  labelRow: {flexDirection: 'row', alignItems: 'center', gap: 6},
  label: t.type('regular', 12, t.textMuted),
  frame: {
    flexDirection: 'row',
    minHeight: moderateScaleVertical(40),
    borderBottomWidth: 1,
    borderColor: t.border,
  },
  input: {paddingHorizontal: 0},
  error: {paddingHorizontal: 0},
}));
