import {View, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native';
import {useTheme} from '@/theme/theme';

type Props = {width?: DimensionValue; height: number; radius?: number; style?: StyleProp<ViewStyle>};

/** One grey shape where a text or a picture will be. */
export function SkeletonBox({width = '100%', height, radius = 3, style}: Props) {
  const {border} = useTheme();
  return <View style={[{width, height, borderRadius: radius, backgroundColor: border}, style]} />;
}
