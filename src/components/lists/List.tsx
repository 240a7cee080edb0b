import {FlashList, type FlashListProps, type FlashListRef} from '@shopify/flash-list';
import type {Ref} from 'react';
import {View, type ViewProps, type ViewStyle} from 'react-native';
import {RestsWhileHidden} from '@/platform/hidden';
import {rightToLeft} from '@/theme/direction';
import {useTheme} from '@/theme/theme';
import {useIsScreenFocused} from '@/utils/focus/useIsScreenFocused';
import {pullToRefresh} from './pullToRefresh';

export type ListProps<Row> = FlashListProps<Row> & {ref?: Ref<FlashListRef<Row>>};

/** Long lists: rows are drawn when they come near and used again when they leave. */
export function List<Row>({refreshing, onRefresh, ...list}: ListProps<Row>) {
  const theme = useTheme();
  return (
    <RestsWhileHidden isHidden={!useIsScreenFocused()}>
      <FlashList
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onEndReachedThreshold={0.5}
        refreshControl={onRefresh ? pullToRefresh(theme, refreshing ?? false, onRefresh) : undefined}
        CellRendererComponent={rightToLeft && list.numColumns ? CellFromStart : undefined}
        {...list}
      />
    </RestsWhileHidden>
  );
}

type CellProps = ViewProps & {style: ViewStyle};

/** Columns are counted from the left, which a browser takes at its word. */
const CellFromStart = ({style: {left, ...style}, ...cell}: CellProps) => (
  <View {...cell} style={[style, {start: left}]} />
);
