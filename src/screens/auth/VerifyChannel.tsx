import {useState, type ReactNode} from 'react';
import {Keyboard, Text, View, type StyleProp, type ViewStyle} from 'react-native';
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
import {useCountdown, RESEND_DELAY_SECONDS} from './useCountdown';

type RecipientInputProps = {
  editable: boolean;
  onSubmitEditing: () => void;
  marginBottom: number;
  containerStyle: StyleProp<ViewStyle>;
};

type Props = {
  title: string;
  text: string;
  /** True if there is an e-mail address or phone number. Its input is then locked until the user presses Edit. */
  startsLocked: boolean;
  renderInput: (props: RecipientInputProps) => ReactNode;
  /** Sends a code and resolves to true on success. */
  send: () => Promise<boolean>;
  verify: (otp: string) => unknown;
};

/** Verifies an e-mail address or phone number with a one-time code. */
export function VerifyChannel({title, text, startsLocked, renderInput, send, verify}: Props) {
  const [locked, setLocked] = useState(startsLocked);
  const form = useForm({otp: ''});
  const countdown = useCountdown();
  const styles = useStyles();

  const submit = () => {
    Keyboard.dismiss(); // also blurs the code, so that a tap selects it again
    const {otp} = form.values;
    if (form.validate({otp})) verify(otp);
  };
  const toggleEditing = () => {
    setLocked(!locked);
    if (!locked) void send();
  };
  const resend = async () => {
    if (await send()) countdown.start(RESEND_DELAY_SECONDS);
  };

  return (
    <View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.row}>
        <View style={styles.field}>
          {renderInput({
            editable: !locked,
            onSubmitEditing: toggleEditing,
            marginBottom: 0,
            containerStyle: locked && styles.locked,
          })}
        </View>
        <Tap onPress={toggleEditing} hitSlop={hitSlopProp} style={styles.edit}>
          <Text style={styles.link}>{locked ? Strings.EDIT : Strings.SAVE_SEND}</Text>
        </Tap>
      </View>
      <CodeCells {...form.field('otp')} onSubmitEditing={submit} />
      <ResendCode
        secondsLeft={countdown.secondsLeft}
        text={Strings.DONT_RECEIVE_CODE}
        link={Strings.RESEND}
        onPress={resend}
      />
      <PlainButton btnText={Strings.VERIFY_CAPITAL} onPress={submit} btnStyle={styles.verify} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  title: {...t.type('bold', 16), textAlign: textStart},
  text: {
    ...t.type('regular', 12, t.textSecondary),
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
  locked: {backgroundColor: t.surfaceVariant},
  edit: {maxWidth: '30%'},
  link: t.type('bold', 12, t.accent),
  verify: {alignSelf: 'center', minWidth: '27%', borderWidth: 0, backgroundColor: t.primary},
}));
