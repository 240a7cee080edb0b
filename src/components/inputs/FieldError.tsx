import {Text} from 'react-native';
import {textStart} from '@/theme/direction';
import {textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** What is wrong with the field above, in the gap that forms leave between two fields. */
export function FieldError({text}: {text: string | undefined}) {
  const styles = useStyles();
  return text ? <Text style={styles.text}>{text}</Text> : null;
}

const useStyles = makeStyles(t => ({
  text: {
    marginTop: -16,
    marginBottom: 14,
    paddingHorizontal: 10,
    textAlign: textStart,
    fontFamily: t.fonts.regular,
    fontSize: textScale(11),
    color: t.danger,
  },
}));
