import type {StaticScreenProps} from '@react-navigation/native';
import {View} from 'react-native';
import {Actions} from '@/actions/actions';
import {PlainButton} from '@/components/buttons/PlainButton';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import {useForm} from '@/models/forms/useForm';
import {useBusy} from '@/models/requests/useBusy';
import type {RouteParams} from '@/routing/params';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {AuthPage} from './AuthPage';
import {enterApp, getAuthDeviceFields} from './enterApp';
import {ResendCode} from './ResendCode';
import {useCountdown, RESEND_DELAY_SECONDS} from './useCountdown';

/** Signs in with the one-time code sent to the user's phone number. */
export function OtpVerification({route}: StaticScreenProps<RouteParams['OtpVerfication']>) {
  const {username, dialCode, countryData} = route.params;
  const form = useForm({otp: ''});
  const countdown = useCountdown(RESEND_DELAY_SECONDS);
  const {busy, run} = useBusy();
  const isVerified = useAppSelector(state => isSet(selectUser(state)?.verify_details?.is_phone_verified));
  const {success} = useTheme();
  const styles = useStyles();

  const verify = () => {
    const {otp} = form.values;
    if (!form.validate({otp})) return;
    void run(async () => {
      await Actions.phoneloginOtp({username, dialCode, verifyToken: otp, ...getAuthDeviceFields()});
      enterApp(); // if the e-mail address needs verifying too, that happens later, when it is required
    });
  };

  const resend = () => {
    countdown.start(RESEND_DELAY_SECONDS);
    void run(() => Actions.loginUsername({username, dialCode, ...getAuthDeviceFields(), countryData}));
  };

  return (
    <AuthPage
      title={Strings.OTP_VERIFICATION}
      subtitle={Strings.ENTER_OTP_SENT}
      busy={busy}
      footer={
        <ResendCode
          secondsLeft={countdown.secondsLeft}
          text={Strings.DIDNT_GET_OTP}
          link={Strings.RESEND_CODE}
          onPress={resend}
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
          btnText={isVerified ? Strings.VERIFIED : Strings.VERIFY_PHONE}
          color={isVerified ? success : undefined}
          isLoading={busy}
          onPress={verify}
          btnStyle={[styles.verify, isVerified && styles.verified]}
        />
      </View>
    </AuthPage>
  );
}

const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: moderateScale(10)},
  code: {flex: 1},
  // Matches the height of the input beside it.
  verify: {
    minHeight: moderateScaleVertical(49),
    marginTop: 0,
    borderWidth: 0,
    minWidth: '27%',
    backgroundColor: t.primary,
  },
  verified: {backgroundColor: t.surface},
}));
