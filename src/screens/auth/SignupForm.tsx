import {GradientButton} from '@/components/buttons/GradientButton';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import {PersonFields} from '@/components/inputs/PersonFields';
import {Strings} from '@/languages/strings';
import type {AuthDesign} from './authDesign';
import {LoginPrompt} from './PromptWithLink';
import type {SignupModel} from './useSignup';

export function SignupForm({Page, kit, model}: AuthDesign & {model: SignupModel}) {
  const {form, country, busy, signUp} = model;
  return (
    <Page
      title={Strings.CREATE_YOUR_ACCOUNT}
      subtitle={Strings.ENTER_DETAILS_BELOW}
      busy={busy}
      footer={<LoginPrompt />}
    >
      <PersonFields kit={kit} form={form} country={country} nextField="password" />
      <PasswordInput
        kit={kit}
        {...form.field('password', 'referralCode')}
        label={Strings.ENTER_PASSWORD}
        autoComplete="new-password"
      />
      <kit.Input
        {...form.field('referralCode')}
        label={Strings.ENTERREFERALCODE}
        inputMode="text"
        autoCorrect={false}
        returnKeyType="go"
        onSubmitEditing={signUp}
      />
      <GradientButton btnText={Strings.SIGNUP_AN_ACCOUNT} indicator={busy} onPress={signUp} />
    </Page>
  );
}
