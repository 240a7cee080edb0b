import {Text, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {textStart} from '@/theme/direction';
import {makeStyles} from '@/theme/styles';

/** The default space below a form field. */
export const FIELD_GAP = 20;

/** The validation message below a field. It replaces the field's bottom margin: see `useErrorStyle`. */
export function FieldError({text, style}: {text: string | undefined; style?: StyleProp<TextStyle>}) {
  const styles = useStyles();
  return text ? <Text style={[styles.text, style]}>{text}</Text> : null;
}

/** Returns the style for a field's frame while a `FieldError` shows below it, otherwise undefined. */
export function useErrorStyle(error: string | undefined): ViewStyle | undefined {
  const styles = useStyles();
  return error ? styles.frame : undefined;
}

const useStyles = makeStyles(t => ({
  frame: {borderColor: t.danger, marginBottom: 0},
  text: {
    ...t.type('regular', 11, t.danger),
    marginTop: 4,
    marginBottom: 14,
    paddingHorizontal: 10,
    textAlign: textStart,
  },
}));
