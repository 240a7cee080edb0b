import type {StaticScreenProps} from '@react-navigation/native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {AuthPage} from './AuthPage';
import {useResetPassword} from './usePasswordRecovery';

export function ResetPassword({route}: StaticScreenProps<RouteParams['resetPassword']>) {
  const {form, busy, reset} = useResetPassword(route.params.data.email);
  return (
    <AuthPage title={Strings.RESET_PASSWORD} subtitle={Strings.RESET_PASSWORD_DESCRIPTION} busy={busy}>
      <borderedKit.Input
        {...form.field('otp', 'newPassword')}
        label={Strings.ENTER_OTP_EMAIL}
        inputMode="text"
        autoComplete="one-time-code"
        autoCorrect={false}
      />
      <PasswordInput
        kit={borderedKit}
        {...form.field('newPassword', 'confirmPassword')}
        label={Strings.ENTER_NEW_PASS}
        autoComplete="new-password"
      />
      <PasswordInput
        kit={borderedKit}
        {...form.field('confirmPassword')}
        label={Strings.ENTER_CONFIRM_PASS}
        autoComplete="new-password"
        returnKeyType="go"
        onSubmitEditing={reset}
      />
      <GradientButton btnText={Strings.RESET_PASSWORD} indicator={busy} onPress={reset} />
    </AuthPage>
  );
}
