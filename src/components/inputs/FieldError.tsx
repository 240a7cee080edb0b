import {Text} from 'react-native';
import {textStart} from '@/theme/direction';
import {makeStyles} from '@/theme/styles';

/** What is wrong with the field above, in the gap that forms leave between two fields. */
export function FieldError({text}: {text: string | undefined}) {
  const styles = useStyles();
  return text ? <Text style={styles.text}>{text}</Text> : null;
}

const useStyles = makeStyles(t => ({
  text: {
    ...t.type('regular', 11, t.danger),
    marginTop: -16,
    marginBottom: 14,
    paddingHorizontal: 10,
    textAlign: textStart,
  },
}));
