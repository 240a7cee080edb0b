import {GradientButton} from '@/components/buttons/GradientButton';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import {PhoneNumberInput} from '@/components/inputs/PhoneNumberInput';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/navigation/navigate';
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
      <BorderedTextInput
        {...form.field('name', 'email')}
        placeholder={Strings.YOUR_NAME}
        autoCapitalize="words"
        autoComplete="name"
      />
      <BorderedTextInput
        {...form.field('email', 'phoneNumber')}
        placeholder={Strings.YOUR_EMAIL}
        inputMode="email"
        autoComplete="email"
        autoCorrect={false}
      />
      <PhoneNumberInput
        {...country}
        phoneNumber={form.texts.phoneNumber}
        onChangePhone={text => form.change('phoneNumber', text.replace(/\D/g, ''))}
        placeholder={Strings.YOUR_PHONE_NUMBER}
        error={form.fault('phoneNumber')}
        entry={form.entry('phoneNumber', 'password')}
        containerStyle={fieldGap}
      />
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
      <GradientButton btnText={Strings.SIGNUP_AN_ACCOUNT} onPress={signUp} />
    </AuthPage>
  );
}

const fieldGap = {marginBottom: 20};
