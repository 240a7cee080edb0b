import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {width} from '@/theme/sizes';

type Cell = {
  id: number;
  /** The number of columns it spans. May be fractional. */
  span: number;
  rowHeight?: number;
};

type Props<Item extends Cell> = {
  data: readonly Item[];
  columns: number;
  /** Receives the cell's size in points. */
  renderItem: (item: Item, size: {width: number; height: number}) => ReactElement;
};

/** A wrapping grid of cells with different widths. */
export const SpanGrid = <Item extends Cell>({data, columns, renderItem}: Props<Item>) => (
  <View style={styles.grid}>
    {data.map(item => {
      const height = item.rowHeight ?? width / columns;
      return (
        <View key={item.id} style={{width: `${(100 / columns) * item.span}%`, height}}>
          {renderItem(item, {width: (width / columns) * item.span, height})}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({grid: {flexDirection: 'row', flexWrap: 'wrap'}});
