import {Actions} from '@/actions/actions';
import {useForm} from '@/models/forms/useForm';
import {useBusy} from '@/models/requests/useBusy';
import {openRoute} from '@/routing/navigate';
import {showSuccess} from '@/utils/feedback/messages';

export type ForgotPasswordModel = ReturnType<typeof useForgotPassword>;

/** Requests a password reset e-mail. `onSent` receives the address that it was sent to. */
export function useForgotPassword(onSent: (email: string) => void) {
  const form = useForm({email: ''});
  const {busy, runIfIdle} = useBusy();

  const send = () => {
    const {email} = form.values;
    if (!form.validate({email})) return;
    runIfIdle(async () => {
      showSuccess((await Actions.forgotApi({email})).success);
      onSent(email);
    });
  };

  return {form, busy, send};
}

/** Sets a new password with the code from that e-mail. */
export function useResetPassword(email: string) {
  const form = useForm({otp: '', newPassword: '', confirmPassword: ''});
  const {busy, runIfIdle} = useBusy();

  const reset = () => {
    if (!form.validate(form.values)) return;
    const {otp, newPassword, confirmPassword} = form.values;
    const body = {email, otp, new_password: newPassword, confirm_password: confirmPassword};
    runIfIdle(async () => {
      showSuccess((await Actions.resetPassword(body)).success);
      openRoute('login');
    });
  };

  return {form, busy, reset};
}
