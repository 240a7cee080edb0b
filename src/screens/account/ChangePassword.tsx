import {GradientButton} from '@/components/buttons/GradientButton';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import {Strings} from '@/languages/strings';
import type {ProfileModel} from './useProfile';

export const ChangePassword = ({passwords, changePassword}: ProfileModel) => (
  <>
    <PasswordInput {...passwords.field('password', 'newPassword')} placeholder={Strings.ENTER_CURRENT_PASS} />
    <PasswordInput
      {...passwords.field('newPassword', 'confirmPassword')}
      placeholder={Strings.ENTER_NEW_PASS}
      autoComplete="new-password"
    />
    <PasswordInput
      {...passwords.field('confirmPassword')}
      placeholder={Strings.ENTER_CONFIRM_PASS}
      autoComplete="new-password"
      returnKeyType="go"
      onSubmitEditing={changePassword}
    />
    <GradientButton btnText={Strings.CHANGE_PASS_CAPS} onPress={changePassword} />
  </>
);
