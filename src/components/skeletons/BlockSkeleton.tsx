import {StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native';
import {radius} from '@/theme/tokens';
import {SkeletonBox} from './SkeletonBox';
import {SkeletonPulse} from './SkeletonPulse';

/** Placeholder for a line of text or a button below the image. */
type Bar = {height: number; width?: DimensionValue; style?: StyleProp<ViewStyle>};

type BlockSkeletonProps = {
  /** Number of items in each column. */
  listSize?: number;
  columns?: number;
  cardWidth: DimensionValue;
  /** Height of the image. */
  height?: number;
  bars?: readonly Bar[];
  containerStyle?: StyleProp<ViewStyle>;
  rowContainerstyle?: StyleProp<ViewStyle>;
  /** Style of the row that wraps multiple columns. */
  rowStyle?: StyleProp<ViewStyle>;
};

/** Columns of placeholder cards, each an image above text bars. The card skeletons are presets of this. */
export function BlockSkeleton({
  listSize = 1,
  columns = 1,
  height = 0,
  bars = [],
  cardWidth,
  ...props
}: BlockSkeletonProps) {
  const renderColumn = (key: number) => (
    <View key={key} style={[props.containerStyle, styles.column, {width: cardWidth}]}>
      {Array.from({length: listSize}, (_, item) => (
        <View key={item} style={[bars.length > 0 && styles.item, props.rowContainerstyle]}>
          {height ? <SkeletonBox height={height} radius={radius.md} style={styles.image} /> : null}
          {bars.map((bar, i) => (
            <SkeletonBox key={i} width={bar.width} height={bar.height} style={[styles.bar, bar.style]} />
          ))}
        </View>
      ))}
    </View>
  );
  if (columns === 1) return <SkeletonPulse>{renderColumn(0)}</SkeletonPulse>;
  return (
    <SkeletonPulse style={[styles.row, props.rowStyle]}>
      {Array.from({length: columns}, (_, i) => renderColumn(i))}
    </SkeletonPulse>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: 8},
  column: {flexShrink: 1}, // shrinks to fit inside a list's own margins
  item: {marginBottom: 8},
  image: {marginBottom: 10},
  bar: {marginVertical: 5},
});
