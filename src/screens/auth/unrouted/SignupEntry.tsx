import {underlinedKit} from '@/components/inputs/kits/underlinedKit';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import {PersonFields} from '@/components/inputs/PersonFields';
import {Strings} from '@/languages/strings';
import {useSignup} from '../useSignup';
import {EntryPage, required} from './EntryPage';

export function SignupEntry() {
  const {form, country, busy, signUp} = useSignup({requiresContact: 'ifVerified'});
  return (
    <EntryPage
      title={Strings.CREATE_YOUR_ACCOUNT}
      hint={Strings.ENTER_DETAILS_BELOW}
      busy={busy}
      onNext={signUp}
    >
      <PersonFields
        kit={underlinedKit}
        form={form}
        country={country}
        labels={{email: required(Strings.EMAIL), phoneNumber: required(Strings.PHONE_NUMBER)}}
        nextField="password"
      />
      <PasswordInput
        kit={underlinedKit}
        {...form.field('password', 'referralCode')}
        label={required(Strings.PASSWORD)}
        autoComplete="new-password"
      />
      <underlinedKit.Input
        {...form.field('referralCode')}
        label={Strings.REFERRAL_CODE_OPTIONAL}
        inputMode="text"
        autoCorrect={false}
        returnKeyType="go"
        onSubmitEditing={signUp}
      />
    </EntryPage>
  );
}
