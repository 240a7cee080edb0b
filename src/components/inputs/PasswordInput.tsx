import {useState, type ComponentProps} from 'react';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {useTheme} from '@/theme/theme';
import {BorderedTextInput} from './BorderedTextInput';

/** Hides what is typed, with an eye to look at it. */
export function PasswordInput(props: ComponentProps<typeof BorderedTextInput>) {
  const {textFaint} = useTheme();
  const [isShowPassword, setShowPassword] = useState(false);
  const eye = isShowPassword ? ImageMap.icHidePassword : ImageMap.icShowPassword;
  return (
    <BorderedTextInput
      autoComplete="password"
      autoCorrect={false}
      {...props}
      secureTextEntry={!isShowPassword}
      rightIcon={props.value ? eye : undefined}
      rightIconStyle={{tintColor: textFaint}}
      rightIconLabel={Strings.SHOW_PASSWORD}
      onPressRight={() => setShowPassword(!isShowPassword)}
    />
  );
}
