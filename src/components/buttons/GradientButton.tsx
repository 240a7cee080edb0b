import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {useCommonStyles} from '@/theme/common';
import {useTheme} from '@/theme/theme';
import {ButtonFrame} from './ButtonFrame';

type Props = {
  btnText?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Something is under way: a spinner in place of the label. */
  indicator?: boolean;
  indicatorColor?: string;
  colorsArray?: readonly [string, string, ...string[]];
  borderRadius?: number;
  marginTop?: number;
  marginBottom?: number;
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The main action of a form, a sheet or a screen, in the tenant's colour. */
export function GradientButton({
  indicator,
  indicatorColor,
  colorsArray,
  borderRadius = 13,
  marginTop = 0,
  marginBottom = 0,
  containerStyle,
  btnStyle,
  textStyle,
  ...rest
}: Props) {
  const {primary, onPrimary} = useTheme();
  const common = useCommonStyles();
  return (
    <ButtonFrame
      {...rest}
      spinner={indicator ? {size: 'small', colour: indicatorColor ?? onPrimary} : undefined}
      colours={colorsArray ?? [primary, primary]}
      outer={[common.buttonRect, {marginTop, marginBottom}, containerStyle]}
      inner={[{borderRadius}, btnStyle]}
      label={[common.buttonTextWhite, textStyle]}
    />
  );
}
