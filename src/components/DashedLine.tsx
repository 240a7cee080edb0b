import {View, type StyleProp, type ViewStyle} from 'react-native';
import Svg, {Line} from 'react-native-svg';
import {useTheme} from '@/theme/theme';

/** Uses SVG because a dashed border on a single side renders unevenly, or not at all, on iOS and Android. */
export function DashedLine({style}: {style?: StyleProp<ViewStyle>}) {
  const {border} = useTheme();
  return (
    <View style={style}>
      <Svg width="100%" height={1}>
        <Line x1="0" y1="0.5" x2="100%" y2="0.5" stroke={border} strokeWidth={1} strokeDasharray="5 2" />
      </Svg>
    </View>
  );
}
