import {useCommonStyles} from '@/theme/common';
import {useTheme} from '@/theme/theme';
import {ButtonFrame, type ButtonProps} from './ButtonFrame';

/** A second action beside the main one: a thin border and dark text. */
export function BorderedButton({borderRadius = 13, ...rest}: ButtonProps) {
  const {border, text} = useTheme();
  const {buttonTextBlack} = useCommonStyles();
  return (
    <ButtonFrame
      {...rest}
      borderRadius={borderRadius}
      iconTint={text}
      inner={{borderWidth: 1, borderColor: border}}
      label={buttonTextBlack}
    />
  );
}
