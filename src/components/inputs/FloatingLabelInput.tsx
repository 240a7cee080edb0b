/*
 * Puts a `FloatingField` in a rounded frame and adds the error message below it, while the parent
 * owns the text.
 */
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {makeStyles} from '@/theme/styles';
import {FIELD_GAP, FieldError, useErrorStyle} from './FieldError';
import {FloatingField} from './FloatingField';
import type {KitInputProps} from './types';

type Props = KitInputProps & {
  containerStyle?: StyleProp<ViewStyle>;
  txtInputStyle?: StyleProp<ViewStyle>;
  /**
   * Left undefined, the underline is transparent at rest, the default in `FloatingField`. Focus
   * and errors replace this colour.
   */
  undnerlinecolor?: string;
};

/** A filled, rounded text input with a floating label. */
export function FloatingLabelInput({
  value = '',
  error,
  marginBottom = FIELD_GAP,
  containerStyle,
  txtInputStyle,
  undnerlinecolor,
  ...inputProps
}: Props) {
  const styles = useStyles();
  // Last in the frame's style, so its zero bottom margin replaces `marginBottom` while the message
  // shows.
  const errorStyle = useErrorStyle(error);
  return (
    <>
      <View style={[styles.frame, {marginBottom}, containerStyle, errorStyle]}>
        <FloatingField
          autoCapitalize="none"
          {...inputProps}
          value={value}
          isInvalid={Boolean(error)}
          underlineColor={undnerlinecolor}
          style={txtInputStyle}
        />
      </View>
      <FieldError text={error} />
    </>
  );
}

/**
 * `overflow` clips the field's background and its underline to the rounded corners.
 */
const useStyles = makeStyles(t => ({
  frame: {borderRadius: t.radius.xl, overflow: 'hidden'},
}));
