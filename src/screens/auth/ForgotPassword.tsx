import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {openRoute} from '@/routing/navigate';
import {AuthPage} from './AuthPage';
import {ForgotPasswordForm} from './ForgotPasswordForm';
import {useForgotPassword} from './usePasswordRecovery';

/** The user sets the new password outside the app. */
export function ForgotPassword() {
  const model = useForgotPassword(() => openRoute('login'));
  return <ForgotPasswordForm Page={AuthPage} kit={borderedKit} model={model} />;
}
