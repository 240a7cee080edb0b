/*
 * Reserves a box and draws a rounded rectangle in it, which can be smaller or shifted.
 * `viewStyles` goes on the pulse around the box, so a margin there doesn't shrink the reserved
 * space.
 */
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {SkeletonBox} from './SkeletonBox';
import {SkeletonPulse} from './SkeletonPulse';

type Props = {
  /** Size of the reserved space. */
  width?: number;
  height?: number;
  /** Size of the visible rectangle. Defaults to the reserved space. */
  rectWidth?: number;
  rectHeight?: number;
  /**
   * Measured from the start edge, so it mirrors in right-to-left layouts. Whatever passes the
   * reserved space is clipped.
   */
  x?: number;
  y?: number;
  rx?: number;
  viewStyles?: StyleProp<ViewStyle>;
};

export function RectSkeleton(props: Props) {
  const {width = 20, height = 20, rectWidth = width, rectHeight = height, x = 0, y = 0, rx = 5} = props;
  return (
    <SkeletonPulse style={props.viewStyles}>
      <View style={{width, height, overflow: 'hidden'}}>
        <SkeletonBox
          width={rectWidth}
          height={rectHeight}
          radius={rx}
          style={{marginStart: x, marginTop: y}}
        />
      </View>
    </SkeletonPulse>
  );
}
