/*
 * Draws one still box that fills its parent's width by default; the fading comes from a
 * SkeletonPulse around it. `style` comes last and can override size, radius and colour.
 */
import {View, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native';
import {useTheme} from '@/theme/theme';

type Props = {width?: DimensionValue; height: number; radius?: number; style?: StyleProp<ViewStyle>};

/** A grey placeholder for text or an image. */
export function SkeletonBox({width = '100%', height, radius, style}: Props) {
  const t = useTheme();
  return (
    <View
      testID="skeleton"
      style={[{width, height, borderRadius: radius ?? t.radius.xs, backgroundColor: t.border}, style]}
    />
  );
}
