import {
  View,
  type KeyboardTypeOptions,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import {moderateScale} from '@/theme/sizes';
import {FloatingField} from './FloatingField';

type Props = {
  label?: string;
  value?: string;
  onChangeText?: (text: string) => void;
  secureTextEntry?: boolean;
  keyboardType?: KeyboardTypeOptions;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  autoComplete?: TextInputProps['autoComplete'];
  containerStyle?: StyleProp<ViewStyle>;
  txtInputStyle?: StyleProp<ViewStyle>;
  undnerlinecolor?: string;
};

/** A filled field with its caption inside. */
export function FloatingLabelInput({
  containerStyle,
  txtInputStyle,
  undnerlinecolor,
  value = '',
  ...rest
}: Props) {
  return (
    <View style={[{borderRadius: moderateScale(15), overflow: 'hidden'}, containerStyle]}>
      <FloatingField {...rest} value={value} underlineColor={undnerlinecolor} style={txtInputStyle} />
    </View>
  );
}
