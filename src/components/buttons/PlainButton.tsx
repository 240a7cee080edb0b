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
  const {buttonTextWhite} = useCommonStyles();
  const colour = color ?? onPrimary;
  return (
    <ButtonFrame
      {...rest}
      btnText={btnText}
      dim={0.8}
      spinner={isLoading ? {size: 'small', colour} : undefined}
      marginTop={moderateScaleVertical(20)}
      outer={{borderWidth: 1, borderColor: border}}
      label={[buttonTextWhite, {color: colour}]}
      containerStyle={btnStyle}
      textStyle={btnTextStyle}
    />
  );
}
