import {PasswordInput} from '@/components/inputs/PasswordInput';
import type {KitInputProps, TextInputKit} from '@/components/inputs/types';
import {Strings} from '@/languages/strings';

type Props = Omit<KitInputProps, 'label'> & {kit: TextInputKit};

/** The last field of a login form. Password managers fill it, and its return key submits. */
export const LoginPasswordInput = (props: Props) => (
  <PasswordInput
    label={Strings.ENTER_PASSWORD}
    autoComplete="current-password"
    returnKeyType="go"
    {...props}
  />
);
