import type {StaticScreenProps} from '@react-navigation/native';
import {View} from 'react-native';
import {PlainButton} from '@/components/buttons/PlainButton';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical, renderedTextSize} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {AuthPage} from './AuthPage';
import {ResendCode} from './ResendCode';
import {useOtpLogin} from './useOtpLogin';

/** Signs in with the one-time code sent to the user's phone number. */
export function OtpVerification({route}: StaticScreenProps<RouteParams['OtpVerfication']>) {
  const {form, secondsLeft, busy, verify, resend} = useOtpLogin(route.params);
  const isVerified = useAppSelector(state => isSet(selectUser(state)?.verify_details?.is_phone_verified));
  const {success} = useTheme();
  const styles = useStyles();
  return (
    <AuthPage
      title={Strings.OTP_VERIFICATION}
      subtitle={Strings.ENTER_OTP_SENT}
      busy={busy}
      footer={
        <ResendCode
          secondsLeft={secondsLeft}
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
            inputMode="text" // a code may contain letters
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
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: moderateScale(10)},
  code: {flex: 1, minWidth: renderedTextSize(110)},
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
