/*
 * Lays out a few cards in a horizontal `FlatList`, taking keys and elements from the caller's
 * functions.
 */
import type {Key, ReactElement} from 'react';
import {FlatList, type StyleProp, type ViewStyle} from 'react-native';
import {gutter, moderateScale} from '@/theme/sizes';

type Props<Item> = {
  data: readonly Item[];
  /**
   * The result goes through `String`, so the keys 1 and '1' would clash.
   */
  keyOf: (item: Item, index: number) => Key;
  renderItem: (item: Item, index: number) => ReactElement;
  gap?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the default gap and side padding, so it can override both, including an explicit
   * `gap`.
   */
  contentStyle?: StyleProp<ViewStyle>;
};

/** A short strip that scrolls sideways. Its cards are few: recycling them would cost more than it saves. */
export const Rail = <Item,>({
  data,
  keyOf,
  renderItem,
  gap = moderateScale(12),
  style,
  contentStyle,
}: Props<Item>) => (
  <FlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    data={data}
    keyExtractor={(item, index) => String(keyOf(item, index))}
    renderItem={({item, index}) => renderItem(item, index)}
    initialNumToRender={4}
    windowSize={5}
    style={style}
    contentContainerStyle={[{gap, paddingHorizontal: gutter}, contentStyle]}
  />
);
