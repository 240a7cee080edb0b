import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {AuthPage} from './AuthPage';
import {SignupForm} from './SignupForm';
import {useSignup} from './useSignup';

export function Signup() {
  return <SignupForm Page={AuthPage} kit={borderedKit} model={useSignup({requiresContact: 'ifVerified'})} />;
}
