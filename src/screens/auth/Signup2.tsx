import {floatingKit} from '@/components/inputs/kits/floatingKit';
import {TitleBarAuthPage} from './AuthPage';
import {SignupForm} from './SignupForm';
import {useSignup} from './useSignup';

export function Signup2() {
  return (
    <SignupForm Page={TitleBarAuthPage} kit={floatingKit} model={useSignup({requiresContact: 'always'})} />
  );
}
