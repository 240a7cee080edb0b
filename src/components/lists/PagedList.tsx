import type {ReactElement} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import type {usePages} from '@/models/lists/usePages';
import {height} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {List, type ListProps} from './List';
import {NoDataView} from './NoDataView';
import {TryAgain} from './TryAgain';

type Props<Row> = Omit<ListProps<Row>, 'data' | 'refreshing' | 'onRefresh' | 'onEndReached'> & {
  pages: ReturnType<typeof usePages<Row>>;
  /** One screenful, shown until the first page is there. */
  skeleton: ReactElement;
  /** Shown when there are no rows. */
  empty?: ReactElement;
};

/** A list of `usePages`: pulled down it asks again, at its end it asks for more. */
export function PagedList<Row>({pages, skeleton, empty = <NoDataView />, ...list}: Props<Row>) {
  const {accent} = useTheme();
  const nextFailed = pages.failed && pages.rows.length > 0;
  const withoutRows = (
    <View style={styles.middle}>{pages.failed ? <TryAgain onPress={pages.reset} /> : empty}</View>
  );
  return (
    <List
      data={pages.rows}
      refreshing={pages.refreshing}
      onRefresh={pages.refresh}
      onEndReached={pages.more}
      ListEmptyComponent={pages.first ? skeleton : withoutRows}
      ListFooterComponent={
        pages.loadingMore ? (
          <ActivityIndicator color={accent} style={styles.more} />
        ) : nextFailed ? (
          <TryAgain onPress={pages.more} />
        ) : null
      }
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  more: {paddingVertical: 16},
  middle: {minHeight: height * 0.6},
});
