import type {ComponentProps} from 'react';
import {TextInput} from 'react-native';
import {inputTextAlign, rightToLeft} from '@/theme/direction';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {normalizeInput} from '@/utils/text';

export type BaseTextInputProps = ComponentProps<typeof TextInput> & {
  /** Accepted and ignored: secure inputs keep their font on Android without help. */
  withRef?: boolean;
};

/** Users type and paste phone numbers with spaces, brackets and a plus sign. */
function normalize(text: string, inputMode: BaseTextInputProps['inputMode']) {
  if (!inputMode) return text;
  return inputMode === 'tel' ? normalizeInput(text).replace(/\D/g, '') : normalizeInput(text);
}

/** The themed, frameless `TextInput` inside every input component. An `inputMode` also normalises what is typed. */
export function BaseTextInput({style, withRef: _, onChangeText, ...rest}: BaseTextInputProps) {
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
      onChangeText={text => onChangeText?.(normalize(text, rest.inputMode))}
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
