import type {ImageSourcePropType, StyleProp, TextStyle, ViewStyle} from 'react-native';
import {useCommonStyles} from '@/theme/common';
import {useTheme} from '@/theme/theme';
import {ButtonFrame} from './ButtonFrame';

type Props = {
  btnText?: string;
  icon?: ImageSourcePropType;
  onPress?: () => void;
  borderRadius?: number;
  marginTop?: number;
  marginBottom?: number;
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A second action beside the main one: a thin border and dark text. */
export function BorderedButton({
  borderRadius = 13,
  marginTop = 0,
  marginBottom = 0,
  containerStyle,
  btnStyle,
  textStyle,
  ...rest
}: Props) {
  const {border, text} = useTheme();
  const common = useCommonStyles();
  return (
    <ButtonFrame
      {...rest}
      iconTint={text}
      outer={[common.buttonRect, {marginTop, marginBottom}, containerStyle]}
      inner={[{borderWidth: 1, borderColor: border, borderRadius}, btnStyle]}
      label={[common.buttonTextBlack, textStyle]}
    />
  );
}
