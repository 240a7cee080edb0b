/*
 * Builds a kit whose `Input` chooses its component by `secureTextEntry`: plain fields go straight
 * to the bordered input, and secure ones go through a wrapper that holds the shown or hidden
 * state.
 */
import {useState} from 'react';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {useTheme} from '@/theme/theme';
import {BorderedTextInput} from '../BorderedTextInput';
import {PhoneNumberInput} from '../PhoneNumberInput';
import type {InputKit, KitInputProps} from '../types';

function Input({label, secureTextEntry, ...inputProps}: KitInputProps) {
  // The flag is taken out of the props because the wrapper sets its own. Changing it on a mounted
  // input switches component types, so React remounts the field.
  const InputComponent = secureTextEntry ? RevealableInput : BorderedTextInput;
  return <InputComponent {...inputProps} placeholder={label} />;
}

function RevealableInput(props: Omit<KitInputProps, 'label'> & {placeholder: string}) {
  const {textMuted} = useTheme();
  const [isShowPassword, setShowPassword] = useState(false);
  const eyeIcon = isShowPassword ? ImageMap.icHidePassword : ImageMap.icShowPassword;
  // The eye appears only while there is text. Emptying the field hides the eye but doesn't reset
  // the state, so a revealed password stays revealed when typing resumes.
  return (
    <BorderedTextInput
      {...props}
      secureTextEntry={!isShowPassword}
      rightIcon={props.value ? eyeIcon : undefined}
      rightIconStyle={{tintColor: textMuted}}
      rightIconLabel={Strings.SHOW_PASSWORD}
      onPressRight={() => setShowPassword(!isShowPassword)}
    />
  );
}

/** Bordered boxes with the label as placeholder. Passwords get a show/hide button. */
export const borderedKit: InputKit = {Input, PhoneInput: PhoneNumberInput};
