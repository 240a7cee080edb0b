import {floatingKit} from '@/components/inputs/kits/floatingKit';
import {openRoute} from '@/routing/navigate';
import {TitleBarAuthPage} from './AuthPage';
import {ForgotPasswordForm} from './ForgotPasswordForm';
import {useForgotPassword} from './usePasswordRecovery';

/** The user sets the new password on the next screen. */
export function ForgotPassword2() {
  const model = useForgotPassword(email => openRoute('resetPassword', {data: {email}}));
  return <ForgotPasswordForm Page={TitleBarAuthPage} kit={floatingKit} model={model} />;
}
