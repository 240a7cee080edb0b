import {Text} from 'react-native';
import {Strings} from '@/languages/strings';
import {tabularNums} from '@/theme/fonts';
import {makeStyles} from '@/theme/styles';
import {otpTimerCounter} from '@/utils/text';
import {PromptWithLink} from './PromptWithLink';

type Props = {
  /** Seconds until a new code can be requested. */
  secondsLeft: number;
  text: string;
  link: string;
  onPress: () => void;
};

export function ResendCode({secondsLeft, ...promptProps}: Props) {
  const styles = useStyles();
  if (!secondsLeft) return <PromptWithLink {...promptProps} />;
  return (
    <Text style={styles.text}>
      {Strings.RESEND_CODE_IN}
      <Text style={styles.time}>{`${otpTimerCounter(secondsLeft)} min`}</Text>
    </Text>
  );
}

const useStyles = makeStyles(t => ({
  text: {...t.type('regular', 12, t.textSecondary), textAlign: 'center'},
  time: {fontFamily: t.fonts.bold, ...tabularNums, color: t.accent},
}));
