import {FlashList, type FlashListProps, type FlashListRef} from '@shopify/flash-list';
import type {Ref} from 'react';
import {RefreshControl} from 'react-native';
import {useTheme} from '@/theme/theme';

export type ListProps<Row> = FlashListProps<Row> & {ref?: Ref<FlashListRef<Row>>};

/** Long lists: rows are drawn when they come near and used again when they leave. */
export function List<Row>({refreshing, onRefresh, ...list}: ListProps<Row>) {
  const {accent, surface} = useTheme();
  return (
    <FlashList
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={0.5}
      refreshControl={
        onRefresh ? (
          <RefreshControl
            refreshing={refreshing ?? false}
            onRefresh={onRefresh}
            tintColor={accent}
            colors={[accent]}
            progressBackgroundColor={surface}
          />
        ) : undefined
      }
      {...list}
    />
  );
}
