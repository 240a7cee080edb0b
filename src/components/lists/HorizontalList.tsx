import type {Key, ReactElement} from 'react';
import {FlatList, type StyleProp, type ViewStyle} from 'react-native';
import {gutter, moderateScale} from '@/theme/sizes';

type Props<Item> = {
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => Key;
  renderItem: (item: Item, index: number) => ReactElement;
  gap?: number;
  /** How many items fill the screen's width. */
  initialNumToRender?: number;
  style?: StyleProp<ViewStyle>;
};

/** A short horizontal list. Uses `FlatList`: with so few items, recycling would cost more than it saves. */
export const HorizontalList = <Item,>({
  data,
  keyExtractor,
  renderItem,
  gap = moderateScale(12),
  initialNumToRender = 4,
  style,
}: Props<Item>) => (
  <FlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    data={data}
    keyExtractor={(item, index) => String(keyExtractor(item, index))}
    renderItem={({item, index}) => renderItem(item, index)}
    initialNumToRender={initialNumToRender}
    windowSize={5}
    style={style}
    contentContainerStyle={{gap, paddingHorizontal: gutter}}
  />
);
