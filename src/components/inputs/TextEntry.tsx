import type {ComponentProps} from 'react';
import {TextInput} from 'react-native';
import {entryAlign, rightToLeft} from '@/theme/direction';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {normalizeInput} from '@/utils/text';

export type TextEntryProps = ComponentProps<typeof TextInput> & {
  /** Asked for by some forms on account of the password font, which the platform keeps by itself. */
  withRef?: boolean;
};

/** The bare entry inside every field: the frames around it differ. */
export function TextEntry({style, withRef: _, onChangeText, ...rest}: TextEntryProps) {
  const {accent, dark, textFaint} = useTheme();
  const styles = useStyles();
  return (
    <TextInput
      selectionColor={accent}
      placeholderTextColor={textFaint}
      keyboardAppearance={dark ? 'dark' : 'light'}
      submitBehavior={rest.multiline ? undefined : 'blurAndSubmit'}
      accessibilityLabel={rest.placeholder}
      {...rest}
      onChangeText={text => onChangeText?.(rest.inputMode ? normalizeInput(text) : text)}
      // A hint is in the app's language; what people type runs as its own letters do.
      style={[styles.entry, rest.multiline && styles.many, !rest.value && styles.hint, style]}
    />
  );
}

const useStyles = makeStyles(t => ({
  entry: {
    ...t.type('medium', 13),
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    paddingHorizontal: 10,
    textAlign: entryAlign,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  many: {verticalAlign: 'top'}, // Android would begin in the middle
  hint: {writingDirection: rightToLeft ? 'rtl' : 'auto'},
}));
