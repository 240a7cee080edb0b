import {FlashList, type FlashListProps, type FlashListRef} from '@shopify/flash-list';
import type {Ref} from 'react';
import {PauseWhenHidden} from '@/platform/hidden';
import {platformListProps} from '@/platform/list';
import {useTheme} from '@/theme/theme';
import {useIsScreenFocused} from '@/utils/focus/useIsScreenFocused';
import {pullToRefresh} from './pullToRefresh';

export type ListProps<Row> = FlashListProps<Row> & {ref?: Ref<FlashListRef<Row>>};

/** A virtualised list that recycles its rows. Use it for long lists. */
export function List<Row>({refreshing, onRefresh, keyExtractor, ...list}: ListProps<Row>) {
  const theme = useTheme();
  // In the browser, a list that becomes empty on a covered screen still asks for the keys of its former rows.
  const keyOf =
    keyExtractor &&
    ((row: Row | undefined, index: number) => (row === undefined ? String(index) : keyExtractor(row, index)));
  return (
    <PauseWhenHidden isHidden={!useIsScreenFocused()}>
      <FlashList
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onEndReachedThreshold={0.5}
        refreshControl={onRefresh ? pullToRefresh(theme, refreshing ?? false, onRefresh) : undefined}
        {...platformListProps}
        {...list}
        keyExtractor={keyOf}
      />
    </PauseWhenHidden>
  );
}
