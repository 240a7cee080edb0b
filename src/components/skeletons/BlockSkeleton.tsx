import {StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native';
import {SkeletonBox} from './SkeletonBox';
import {SkeletonPulse} from './SkeletonPulse';

/** Where a line of text or a button will be, under the picture. */
export type Bar = {height: number; width?: DimensionValue; style?: StyleProp<ViewStyle>};

type BlockSkeletonProps = {
  /** Items under one another in each column. */
  listSize?: number;
  columns?: number;
  cardWidth: DimensionValue;
  /** Of the picture. */
  height?: number;
  bars?: readonly Bar[];
  containerStyle?: StyleProp<ViewStyle>;
  rowContainerstyle?: StyleProp<ViewStyle>;
  /** Around the columns, when there are several. */
  rowStyle?: StyleProp<ViewStyle>;
};

/** Columns of cards: a picture over bars of text. The card skeletons are presets of it. */
export function BlockSkeleton({
  listSize = 1,
  columns = 1,
  height = 0,
  bars = [],
  cardWidth,
  ...own
}: BlockSkeletonProps) {
  const column = (key: number) => (
    <View key={key} style={[own.containerStyle, styles.column, {width: cardWidth}]}>
      {Array.from({length: listSize}, (_, item) => (
        <View key={item} style={[bars.length > 0 && styles.item, own.rowContainerstyle]}>
          {height ? <SkeletonBox height={height} radius={10} style={styles.picture} /> : null}
          {bars.map((bar, i) => (
            <SkeletonBox key={i} width={bar.width} height={bar.height} style={[styles.bar, bar.style]} />
          ))}
        </View>
      ))}
    </View>
  );
  if (columns === 1) return <SkeletonPulse>{column(0)}</SkeletonPulse>;
  return (
    <SkeletonPulse style={[styles.row, own.rowStyle]}>
      {Array.from({length: columns}, (_, i) => column(i))}
    </SkeletonPulse>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: 8},
  column: {flexShrink: 1}, // lists have margins of their own
  item: {marginBottom: 8},
  picture: {marginBottom: 10},
  bar: {marginVertical: 5},
});
