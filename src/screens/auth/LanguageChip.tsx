import {Text} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {makeStyles} from '@/theme/styles';

/** Shows the selected language's code, and opens the language sheet. */
export function LanguageChip({code, onPress}: {code: string; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Tap onPress={onPress} accessibilityLabel={Strings.CHANGE_LANG} hitSlop={6} style={styles.chip}>
      <Text style={styles.code}>{code.toUpperCase()}</Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  chip: {
    minWidth: 36,
    height: 36,
    borderRadius: t.radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: t.primary,
  },
  code: t.type('bold', 11, t.onPrimary),
}));
