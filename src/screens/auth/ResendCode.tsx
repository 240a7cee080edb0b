import {Text} from 'react-native';
import {Strings} from '@/languages/strings';
import {alignedFigures} from '@/theme/fonts';
import {makeStyles} from '@/theme/styles';
import {otpTimerCounter} from '@/utils/text';
import {LinkLine} from './LinkLine';

type Props = {
  /** Seconds until a new code may be asked for. */
  left: number;
  text: string;
  link: string;
  onPress: () => void;
};

export function ResendCode({left, ...line}: Props) {
  const styles = useStyles();
  if (!left) return <LinkLine {...line} />;
  return (
    <Text style={styles.text}>
      {Strings.RESEND_CODE_IN}
      <Text style={styles.time}>{`${otpTimerCounter(left)} min`}</Text>
    </Text>
  );
}

const useStyles = makeStyles(t => ({
  text: {...t.type('regular', 12, t.textSoft), textAlign: 'center'},
  time: {fontFamily: t.fonts.bold, ...alignedFigures, color: t.accent},
}));
