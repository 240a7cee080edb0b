import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {SkeletonPulse} from './SkeletonPulse';
import {RectSkeleton} from './RectSkeleton';

type Props = {
  widthTop?: number;
  heightTop?: number;
  rectWidthTop?: number;
  rectHeightTop?: number;
  /** Height of the bar where the name will be. */
  rectWidthBottom?: number;
  /** False: three tiles. */
  isFourthItem?: boolean;
  viewStyles?: StyleProp<ViewStyle>;
};

/** A row of tiles: a picture and a name each. */
export function CategoryRowSkeleton({
  widthTop = (width - moderateScale(50)) / 4,
  heightTop = moderateScaleVertical(70),
  rectWidthBottom = moderateScaleVertical(15),
  isFourthItem = true,
  viewStyles,
  ...rect
}: Props) {
  return (
    <SkeletonPulse style={[styles.margin, viewStyles, styles.row]}>
      {Array.from({length: isFourthItem ? 4 : 3}, (_, tile) => (
        <View key={tile}>
          <RectSkeleton
            width={widthTop}
            height={heightTop}
            rectWidth={rect.rectWidthTop}
            rectHeight={rect.rectHeightTop}
          />
          <RectSkeleton width={widthTop} height={rectWidthBottom} rx={10} viewStyles={styles.name} />
        </View>
      ))}
    </SkeletonPulse>
  );
}

const styles = StyleSheet.create({
  margin: {marginHorizontal: moderateScale(15)},
  row: {flexDirection: 'row', justifyContent: 'space-between'},
  name: {marginTop: 5},
});
