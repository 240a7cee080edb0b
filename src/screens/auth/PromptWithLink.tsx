import {Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {hitSlopProp} from '@/theme/common';
import {makeStyles} from '@/theme/styles';

type Props = {text: string; link: string; onPress: () => void};

/** A prompt followed by a link. */
export function PromptWithLink({text, link, onPress}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{text.trim()}</Text>
      <Tap onPress={onPress} hitSlop={hitSlopProp}>
        <Text style={styles.link}>{link}</Text>
      </Tap>
    </View>
  );
}

export const LoginPrompt = () => (
  <PromptWithLink
    text={Strings.ALREADY_HAVE_AN_ACCOUNT}
    link={Strings.LOGIN}
    onPress={() => openRoute('login')}
  />
);

export const SignupPrompt = () => (
  <PromptWithLink
    text={Strings.ALREADY_HAVE_AN_ACCOUNT1}
    link={Strings.SIGN_UP}
    onPress={() => openRoute('signUp')}
  />
);

const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: 5,
  },
  text: t.type('regular', 12, t.textSecondary),
  link: t.type('bold', 12, t.accent),
}));
