import type {ImageSourcePropType, StyleProp, TextStyle, ViewStyle} from 'react-native';
import {useCommonStyles} from '@/theme/common';
import {moderateScale} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {ButtonFrame} from './ButtonFrame';

type Props = {
  btnText?: string;
  onPress?: () => void;
  icon?: ImageSourcePropType;
  /** A spinner in place of the label; the picture stays. */
  placeLoader?: boolean;
  loaderSize?: number;
  loaderColor?: string;
  borderRadius?: number;
  marginTop?: number;
  marginBottom?: number;
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A filled button with a picture before its label: other ways to sign in, second actions. */
export function IconTextButton({
  placeLoader,
  loaderSize = moderateScale(18),
  loaderColor,
  borderRadius,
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
      lines={1}
      spinner={placeLoader ? {size: loaderSize, colour: loaderColor ?? onPrimary} : undefined}
      outer={[common.buttonRect, {backgroundColor: primary, marginTop, marginBottom}, containerStyle]}
      inner={[{borderRadius}, btnStyle]}
      label={[common.buttonTextWhite, textStyle]}
    />
  );
}
