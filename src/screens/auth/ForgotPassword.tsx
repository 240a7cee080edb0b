import {Actions} from '@/actions/actions';
import {GradientButton} from '@/components/buttons/GradientButton';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {Strings} from '@/languages/strings';
import {useForm} from '@/models/forms/useForm';
import {useBusy} from '@/models/requests/useBusy';
import {openRoute} from '@/routing/navigate';
import {showSuccess} from '@/utils/feedback/messages';
import {AuthPage} from './AuthPage';

/** Requests a password reset e-mail. The user sets the new password outside the app. */
export function ForgotPassword() {
  const form = useForm({email: ''});
  const {busy, run} = useBusy();

  const send = () => {
    const {email} = form.values;
    if (!form.validate({email})) return;
    void run(async () => {
      const {success} = await Actions.forgotApi({email});
      showSuccess(success);
      openRoute('login');
    });
  };

  return (
    <AuthPage title={Strings.FORGOT_PASSWORD} subtitle={Strings.FORGOT_DESCRIPTION} busy={busy}>
      <BorderedTextInput
        {...form.field('email')}
        placeholder={Strings.YOUR_EMAIL}
        inputMode="email"
        autoComplete="email"
        autoCorrect={false}
        returnKeyType="send"
        onSubmitEditing={send}
      />
      <GradientButton btnText={Strings.FORGOT_PASSWORD} indicator={busy} onPress={send} />
    </AuthPage>
  );
}
