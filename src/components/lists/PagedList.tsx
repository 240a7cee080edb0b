import type {ReactElement} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import type {usePages} from '@/models/lists/usePages';
import {height} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {List, type ListProps} from './List';
import {NoDataView} from './NoDataView';
import {TryAgain} from './TryAgain';

type Props<Row> = Omit<ListProps<Row>, 'data' | 'refreshing' | 'onRefresh' | 'onEndReached'> & {
  pages: Omit<ReturnType<typeof usePages<Row>>, 'updateRows'>;
  /** Shown until the first page has loaded. Should fill one screen. */
  skeleton: ReactElement;
  /** Shown when there are no rows. */
  empty?: ReactElement;
};

/** Renders the result of `usePages`, with pull-to-refresh and infinite scrolling. */
export function PagedList<Row>({pages, skeleton, empty, ...list}: Props<Row>) {
  const {accent} = useTheme();
  // Mounting a list takes several commits and layouts, which would delay the screen's first frame. A header must not
  // be remounted, so it needs the list from the start.
  if (pages.loading && !list.ListHeaderComponent)
    return <View style={[styles.skeleton, list.contentContainerStyle]}>{skeleton}</View>;
  const failedWithRows = pages.failed && pages.rows.length > 0;
  const emptyState = (
    <View style={styles.emptyState}>
      {pages.failed ? <TryAgain onPress={pages.retry} /> : (empty ?? <NoDataView />)}
    </View>
  );
  return (
    <List
      data={pages.rows}
      refreshing={pages.refreshing}
      onRefresh={pages.refresh}
      onEndReached={pages.loadMore}
      ListEmptyComponent={pages.loading || pages.loadingMore ? skeleton : emptyState}
      ListFooterComponent={
        pages.loadingMore ? (
          <ActivityIndicator color={accent} style={styles.footerSpinner} />
        ) : failedWithRows ? (
          <TryAgain onPress={pages.retry} />
        ) : null
      }
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  skeleton: {flex: 1, overflow: 'hidden'},
  footerSpinner: {paddingVertical: 16},
  emptyState: {minHeight: height * 0.6},
});
