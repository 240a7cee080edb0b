import type {KitInputProps, TextInputKit} from './types';

type Props = KitInputProps & {kit: TextInputKit};

/** The kit's input with its text hidden. Whether it has a show/hide button is up to the kit. */
export function PasswordInput({kit, ...inputProps}: Props) {
  return <kit.Input autoComplete="password" autoCorrect={false} {...inputProps} secureTextEntry />;
}
