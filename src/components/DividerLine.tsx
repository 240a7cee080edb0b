import {View, type StyleProp, type ViewStyle} from 'react-native';
import {useTheme} from '@/theme/theme';

export function DividerLine({lineStyle}: {lineStyle?: StyleProp<ViewStyle>}) {
  const {border} = useTheme();
  return <View style={[{borderBottomWidth: 0.7, borderColor: border}, lineStyle]} />;
}
