import {GradientButton} from '@/components/buttons/GradientButton';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import {PersonFields} from '@/components/inputs/PersonFields';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {AuthPage} from './AuthPage';
import {LinkLine} from './LinkLine';
import {useSignup} from './useSignup';

export function Signup() {
  const {form, country, busy, signUp} = useSignup();
  return (
    <AuthPage
      title={Strings.CREATE_YOUR_ACCOUNT}
      text={Strings.ENTER_DETAILS_BELOW}
      busy={busy}
      foot={
        <LinkLine
          text={Strings.ALREADY_HAVE_AN_ACCOUNT}
          link={Strings.LOGIN}
          onPress={() => openRoute('login')}
        />
      }
    >
      <PersonFields form={form} country={country} phoneEntry={form.entry('phoneNumber', 'password')} />
      <PasswordInput
        {...form.field('password', 'referralCode')}
        placeholder={Strings.ENTER_PASSWORD}
        autoComplete="new-password"
      />
      <BorderedTextInput
        {...form.field('referralCode')}
        placeholder={Strings.ENTERREFERALCODE}
        autoCorrect={false}
        returnKeyType="go"
        onSubmitEditing={signUp}
      />
      <GradientButton btnText={Strings.SIGNUP_AN_ACCOUNT} indicator={busy} onPress={signUp} />
    </AuthPage>
  );
}
