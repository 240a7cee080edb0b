import type {ComponentProps} from 'react';
import {TextInput} from 'react-native';
import {inputTextAlign, rightToLeft} from '@/theme/direction';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {normalizeInput, removeCallingCode} from '@/utils/text';

export type BaseTextInputProps = ComponentProps<typeof TextInput> & {
  /** Accepted and ignored: secure inputs keep their font on Android without help. */
  withRef?: boolean;
  /** Removed from a phone number that is entered with it. */
  callingCode?: string;
};

function normalize(text: string, {inputMode, autoComplete, callingCode}: BaseTextInputProps) {
  if (!inputMode) return text;
  const normalized = normalizeInput(text);
  if (autoComplete === 'one-time-code') return normalized.replace(/[\s-]/g, ''); // messages write "123 456"
  if (inputMode === 'email') return normalized.replace(/\s/g, ''); // keyboards add a space after a suggested address
  if (inputMode !== 'tel') return normalized;
  const isTypingCallingCode = callingCode && `+${callingCode}`.startsWith(normalized);
  return isTypingCallingCode ? normalized : removeCallingCode(normalized, callingCode).replace(/\D/g, '');
}

/** The themed, frameless `TextInput` inside every input component. An `inputMode` also normalises what is typed. */
export function BaseTextInput({style, withRef: _, callingCode, onChangeText, ...rest}: BaseTextInputProps) {
  const {accent, dark, textMuted} = useTheme();
  const styles = useStyles();
  return (
    <TextInput
      selectionColor={accent}
      placeholderTextColor={textMuted}
      keyboardAppearance={dark ? 'dark' : 'light'}
      submitBehavior={rest.multiline ? undefined : 'blurAndSubmit'}
      accessibilityLabel={rest.placeholder}
      {...rest}
      onChangeText={text => onChangeText?.(normalize(text, {...rest, callingCode}))}
      // The placeholder follows the app's direction; typed text follows its own script.
      style={[styles.input, rest.multiline && styles.multiline, !rest.value && styles.empty, style]}
    />
  );
}

const useStyles = makeStyles(t => ({
  input: {
    ...t.type('medium', 13),
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    paddingHorizontal: 10,
    textAlign: inputTextAlign,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  multiline: {verticalAlign: 'top'}, // Android centres the text vertically by default
  empty: {writingDirection: rightToLeft ? 'rtl' : 'auto'},
}));
