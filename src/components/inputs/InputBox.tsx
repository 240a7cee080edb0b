/*
 * Lays out one row: prefix, left icon, input or read-only content, right icon. The box tracks
 * focus to colour its border and passes focus events on to the caller. Read-only content changes
 * two things together: it takes the input's place and turns the right icon from a button into a
 * plain picture. The remaining props go to `BaseTextInput`, which also normalises typed text.
 */
import {useState, type ReactNode} from 'react';
import {
  Image,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {Tap} from '@/components/Tap';
import {hitSlopProp} from '@/theme/common';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {BaseTextInput, type BaseTextInputProps} from './BaseTextInput';

export type InputBoxProps = Omit<BaseTextInputProps, 'style'> & {
  /** Rendered before the input. Adding or removing it doesn't remount the input. */
  prefix?: ReactNode;
  leftIcon?: ImageSourcePropType;
  rightIcon?: ImageSourcePropType;
  onPressRight?: () => void;
  rightIconStyle?: StyleProp<ImageStyle>;
  /**
   * The right button's accessibility label. Without it the button is announced with the input's
   * placeholder.
   */
  rightIconLabel?: string;
  textInputStyle?: BaseTextInputProps['style'];
  /**
   * Merged after the focus style, so a border colour given here, such as an error's, stays while
   * the input has focus.
   */
  boxStyle?: StyleProp<ViewStyle>;
  /** Rendered in place of the input. The right icon is then not pressable. */
  readOnlyContent?: ReactNode;
};

/** A text input in a rounded box, with an optional left icon and a pressable right icon. */
export function InputBox({
  prefix,
  leftIcon,
  rightIcon,
  onPressRight,
  rightIconStyle,
  rightIconLabel,
  textInputStyle,
  boxStyle,
  readOnlyContent,
  onFocus,
  onBlur,
  ...inputProps
}: InputBoxProps) {
  const styles = useStyles();
  const [focused, setFocused] = useState(false);
  return (
    <View
      style={[styles.box, inputProps.multiline && styles.multilineBox, focused && styles.focused, boxStyle]}
    >
      {prefix}
      {leftIcon ? <Image source={leftIcon} style={styles.icon} resizeMode="contain" /> : null}
      {readOnlyContent ?? (
        <BaseTextInput
          {...inputProps}
          style={[leftIcon ? styles.afterIcon : undefined, textInputStyle]}
          onFocus={event => {
            // `onFocus` and `onBlur` are taken out of `inputProps` so that these handlers can
            // update the border and still call the caller's.
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            onBlur?.(event);
          }}
        />
      )}
      {!rightIcon ? null : readOnlyContent ? (
        <Image source={rightIcon} style={[styles.icon, rightIconStyle]} resizeMode="contain" />
      ) : (
        <Tap
          onPress={onPressRight}
          hitSlop={hitSlopProp}
          accessibilityLabel={rightIconLabel ?? inputProps.placeholder}
          style={styles.icon}
        >
          <Image source={rightIcon} style={rightIconStyle} resizeMode="contain" />
        </Tap>
      )}
    </View>
  );
}

/**
 * `afterIcon` removes the input's own start padding of 10 because the icon's margin already gives
 * that gap. With both, the text would start 20 from the icon.
 */
const useStyles = makeStyles(t => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScaleVertical(49),
    borderWidth: 1,
    borderRadius: t.radius.lg,
    borderColor: t.border,
    overflow: 'hidden',
  },
  multilineBox: {alignItems: 'flex-start', paddingVertical: 10},
  focused: {borderColor: t.accent},
  icon: {marginHorizontal: 10},
  afterIcon: {paddingStart: 0},
}));
