import {floatingKit} from '@/components/inputs/kits/floatingKit';
import {Strings} from '@/languages/strings';
import {TitleBarAuthPage} from './AuthPage';
import {LoginForm} from './LoginForm';
import {LoginPasswordInput} from './LoginPasswordInput';
import {useEmailLogin} from './useEmailLogin';

export function Login2() {
  const {form, busy, signIn} = useEmailLogin();
  return (
    <LoginForm Page={TitleBarAuthPage} busy={busy} onSubmit={signIn} socialTitle="or">
      <floatingKit.Input
        {...form.field('email', 'password')}
        label={Strings.YOUR_EMAIL}
        inputMode="email"
        autoComplete="username"
        autoCorrect={false}
      />
      <LoginPasswordInput kit={floatingKit} {...form.field('password')} onSubmitEditing={signIn} />
    </LoginForm>
  );
}
