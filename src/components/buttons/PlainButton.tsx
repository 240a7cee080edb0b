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
  /** Colour of the label and the spinner. */
  color?: string;
  /** Set the background colour here. */
  btnStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
};

/** A button without a background of its own: the caller styles it as filled or outlined. */
export function PlainButton({btnText = '', isLoading, color, btnStyle, btnTextStyle, ...rest}: Props) {
  const {border, onPrimary} = useTheme();
  const {buttonTextWhite} = useCommonStyles();
  const colour = color ?? onPrimary;
  return (
    <ButtonFrame
      {...rest}
      btnText={btnText}
      activeOpacity={0.8}
      spinner={isLoading ? {size: 'small', colour} : undefined}
      marginTop={moderateScaleVertical(20)}
      outerStyle={{borderWidth: 1, borderColor: border}}
      labelStyle={[buttonTextWhite, {color: colour}]}
      containerStyle={btnStyle}
      textStyle={btnTextStyle}
    />
  );
}
