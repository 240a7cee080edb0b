import {GradientButton} from '@/components/buttons/GradientButton';
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import {PersonFields} from '@/components/inputs/PersonFields';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {AuthPage} from './AuthPage';
import {PromptWithLink} from './PromptWithLink';
import {useSignup} from './useSignup';

export function Signup() {
  const {form, country, busy, signUp} = useSignup();
  return (
    <AuthPage
      title={Strings.CREATE_YOUR_ACCOUNT}
      subtitle={Strings.ENTER_DETAILS_BELOW}
      busy={busy}
      footer={
        <PromptWithLink
          text={Strings.ALREADY_HAVE_AN_ACCOUNT}
          link={Strings.LOGIN}
          onPress={() => openRoute('login')}
        />
      }
    >
      <PersonFields kit={borderedKit} form={form} country={country} nextField="password" />
      <PasswordInput
        kit={borderedKit}
        {...form.field('password', 'referralCode')}
        label={Strings.ENTER_PASSWORD}
        autoComplete="new-password"
      />
      <borderedKit.Input
        {...form.field('referralCode')}
        label={Strings.ENTERREFERALCODE}
        autoCorrect={false}
        returnKeyType="go"
        onSubmitEditing={signUp}
      />
      <GradientButton btnText={Strings.SIGNUP_AN_ACCOUNT} indicator={busy} onPress={signUp} />
    </AuthPage>
  );
}
