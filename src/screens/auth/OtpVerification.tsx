import type {StaticScreenProps} from '@react-navigation/native';
import {View} from 'react-native';
import {Actions} from '@/actions/actions';
import {PlainButton} from '@/components/buttons/PlainButton';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {Strings} from '@/languages/strings';
import {useBusy} from '@/models/requests/useBusy';
import {useForm} from '@/models/forms/useForm';
import type {RouteParams} from '@/routing/params';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AuthPage} from './AuthPage';
import {enterApp, thisPhone} from './enterApp';
import {ResendCode} from './ResendCode';
import {useCountdown, WAIT_SECONDS} from './useCountdown';

/** Signs in by the code that was sent to the phone. */
export function OtpVerification({route}: StaticScreenProps<RouteParams['OtpVerfication']>) {
  const {username, dialCode, countryData} = route.params;
  const form = useForm({otp: ''});
  const countdown = useCountdown(WAIT_SECONDS);
  const {busy, run} = useBusy();
  const styles = useStyles();

  const verify = () => {
    const {otp} = form.texts;
    if (!form.accepts({otp})) return;
    void run(async () => {
      await Actions.phoneloginOtp({username, dialCode, verifyToken: otp, ...thisPhone()});
      enterApp(); // an e-mail address that must be verified too is asked for when it is needed
    });
  };

  const sendAgain = () => {
    countdown.start(WAIT_SECONDS);
    void run(() => Actions.loginUsername({username, dialCode, ...thisPhone(), countryData}));
  };

  return (
    <AuthPage
      title={Strings.OTP_VERIFICATION}
      text={Strings.ENTER_OTP_SENT}
      busy={busy}
      foot={
        <ResendCode
          left={countdown.left}
          text={Strings.DIDNT_GET_OTP}
          link={Strings.RESEND_CODE}
          onPress={sendAgain}
        />
      }
    >
      <View style={styles.row}>
        <View style={styles.code}>
          <BorderedTextInput
            {...form.field('otp')}
            placeholder={Strings.ENTER_OTP}
            inputMode="numeric"
            autoComplete="one-time-code"
            returnKeyType="go"
            onSubmitEditing={verify}
            autoFocus
          />
        </View>
        <PlainButton
          btnText={Strings.VERIFY_PHONE}
          isLoading={busy}
          onPress={verify}
          btnStyle={styles.verify}
        />
      </View>
    </AuthPage>
  );
}

const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: moderateScale(10)},
  code: {flex: 1},
  // As high as the field beside it.
  verify: {
    minHeight: moderateScaleVertical(49),
    marginTop: 0,
    borderWidth: 0,
    minWidth: '27%',
    backgroundColor: t.primary,
  },
}));
