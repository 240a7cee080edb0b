import type {StaticScreenProps} from '@react-navigation/native';
import {underlinedKit} from '@/components/inputs/kits/underlinedKit';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {useOtpLogin} from '../useOtpLogin';
import {EntryPage, required} from './EntryPage';

export function OtpCodeEntry({route}: StaticScreenProps<RouteParams['OtpVerfication']>) {
  const {form, busy, verify} = useOtpLogin(route.params);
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
        autoCapitalize="none"
        autoComplete="one-time-code"
        returnKeyType="go"
        onSubmitEditing={verify}
      />
    </EntryPage>
  );
}
