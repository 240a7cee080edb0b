/*
 * Lays out the three password fields and the button that submits them. Values and submission
 * belong to the profile model.
 */
import {GradientButton} from '@/components/buttons/GradientButton';
import {PasswordInput} from '@/components/inputs/PasswordInput';
import type {TextInputKit} from '@/components/inputs/types';
import {Strings} from '@/languages/strings';
import type {ProfileModel} from './useProfile';

/**
 * Has the same keys as the form's values, so each label is tied to an existing field.
 */
export type PasswordLabels = Partial<ProfileModel['passwordForm']['values']>;

type Props = ProfileModel & {
  kit: TextInputKit;
  /** Overrides the default labels. */
  labels?: PasswordLabels;
};

/**
 * The second argument of field names the field that comes next. The last field has none: its
 * return key calls changePassword, as the button does. The labels and other props come after the
 * spread, so they win over equally named ones from field.
 */
export const ChangePassword = ({kit, labels, passwordForm, changePassword}: Props) => (
  <>
    <PasswordInput
      kit={kit}
      {...passwordForm.field('password', 'newPassword')}
      label={labels?.password ?? Strings.ENTER_CURRENT_PASS}
    />
    <PasswordInput
      kit={kit}
      {...passwordForm.field('newPassword', 'confirmPassword')}
      label={labels?.newPassword ?? Strings.ENTER_NEW_PASS}
      autoComplete="new-password"
    />
    <PasswordInput
      kit={kit}
      {...passwordForm.field('confirmPassword')}
      label={labels?.confirmPassword ?? Strings.ENTER_CONFIRM_PASS}
      autoComplete="new-password"
      returnKeyType="go"
      onSubmitEditing={changePassword}
    />
    <GradientButton btnText={Strings.CHANGE_PASS_CAPS} onPress={changePassword} />
  </>
);
