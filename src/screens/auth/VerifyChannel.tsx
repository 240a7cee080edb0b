import {useState, type ReactNode} from 'react';
import {Text, View} from 'react-native';
import {PlainButton} from '@/components/buttons/PlainButton';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {useForm} from '@/models/forms/useForm';
import {hitSlopProp} from '@/theme/common';
import {textStart} from '@/theme/direction';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CodeCells} from './CodeCells';
import {ResendCode} from './ResendCode';
import {useCountdown, WAIT_SECONDS} from './useCountdown';

type Props = {
  title: string;
  text: string;
  /** The address or number: locked until the user wants to correct it. */
  field: (locked: boolean) => ReactNode;
  /** True when the code was sent. */
  send: () => Promise<boolean>;
  verify: (otp: string) => unknown;
};

/** Proves that an address or number is the user's own, with a code that is sent there. */
export function VerifyChannel({title, text, field, send, verify}: Props) {
  const [locked, setLocked] = useState(true);
  const form = useForm({otp: ''});
  const countdown = useCountdown();
  const styles = useStyles();

  const submit = () => {
    const {otp} = form.texts;
    if (form.accepts({otp})) verify(otp);
  };
  const edit = () => {
    setLocked(!locked);
    if (!locked) void send();
  };
  const sendAgain = async () => {
    if (await send()) countdown.start(WAIT_SECONDS);
  };

  return (
    <View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.row}>
        <View style={styles.field}>{field(locked)}</View>
        <Tap onPress={edit} hitSlop={hitSlopProp} style={styles.edit}>
          <Text style={styles.link}>{locked ? Strings.EDIT : Strings.SAVE_SEND}</Text>
        </Tap>
      </View>
      <CodeCells {...form.field('otp')} onSubmitEditing={submit} />
      <ResendCode
        left={countdown.left}
        text={Strings.DONT_RECEIVE_CODE}
        link={Strings.RESEND}
        onPress={sendAgain}
      />
      <PlainButton btnText={Strings.VERIFY_CAPITAL} onPress={submit} btnStyle={styles.verify} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  title: {...t.type('bold', 16), textAlign: textStart},
  text: {
    ...t.type('regular', 12, t.textSoft),
    marginTop: moderateScaleVertical(6),
    lineHeight: textScale(18),
    textAlign: textStart,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    marginVertical: moderateScaleVertical(18),
  },
  field: {flex: 1},
  edit: {maxWidth: '30%'},
  link: t.type('bold', 12, t.accent),
  verify: {alignSelf: 'center', minWidth: '27%', borderWidth: 0, backgroundColor: t.primary},
}));
