import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {useCommonStyles} from '@/theme/common';
import {moderateScaleVertical} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {ButtonFrame} from './ButtonFrame';

type Props = {
  btnText?: string;
  onPress?: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  /** Of the label and its spinner. */
  color?: string;
  /** Supplies the fill. */
  btnStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
};

/** A rectangle that is filled or outlined by its caller. */
export function PlainButton({btnText = '', isLoading, color, btnStyle, btnTextStyle, ...rest}: Props) {
  const {border, onPrimary} = useTheme();
  const common = useCommonStyles();
  const colour = color ?? onPrimary;
  const box = {borderWidth: 1, borderColor: border, marginTop: moderateScaleVertical(20)};
  return (
    <ButtonFrame
      {...rest}
      btnText={btnText}
      dim={0.8}
      spinner={isLoading ? {size: 'small', colour} : undefined}
      outer={[common.buttonRect, box, btnStyle]}
      label={[common.buttonTextWhite, {color: colour}, btnTextStyle]}
    />
  );
}
