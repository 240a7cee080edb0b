import {useCommonStyles} from '@/theme/common';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {ButtonFrame, type ButtonProps} from './ButtonFrame';

/** An outlined button for secondary actions. */
export function BorderedButton({borderRadius = radius.lg, ...rest}: ButtonProps) {
  const {border, text} = useTheme();
  const {buttonTextBlack} = useCommonStyles();
  return (
    <ButtonFrame
      {...rest}
      borderRadius={borderRadius}
      iconTint={text}
      innerStyle={{borderWidth: 1, borderColor: border}}
      labelStyle={buttonTextBlack}
    />
  );
}
