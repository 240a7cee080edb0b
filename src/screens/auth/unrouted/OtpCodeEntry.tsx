import type {StaticScreenProps} from '@react-navigation/native';
import {underlinedKit} from '@/components/inputs/kits/underlinedKit';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {useOtpLogin} from '../useOtpLogin';
import {EntryPage, required} from './EntryPage';

/** Without params there is no account, so the back end refuses every code. */
const NO_ACCOUNT = {username: '', dialCode: '', countryData: ''};

export function OtpCodeEntry({route}: StaticScreenProps<RouteParams['OtpVerfication'] | undefined>) {
  const {form, busy, verify} = useOtpLogin(route.params ?? NO_ACCOUNT);
  return (
    <EntryPage
      title={Strings.OTP_SENT}
      hint="Enter the OTP code we sent via SMS to your registered phone number *******"
      busy={busy}
      onNext={verify}
    >
      <underlinedKit.Input
        {...form.field('otp')}
        label={required(Strings.OTP)}
        inputMode="text"
        autoCapitalize="none"
        autoComplete="one-time-code"
        returnKeyType="go"
        onSubmitEditing={verify}
      />
    </EntryPage>
  );
}
