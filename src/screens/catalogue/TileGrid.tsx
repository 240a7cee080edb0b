/*
 * Renders paged rows as a three-column list and supplies a skeleton to match. The caller owns the
 * paging state and passes it in; TileGrid hands it to PagedList and wraps what renderTile returns
 * in a TileCell. The cell and the skeleton are exported too, so that other layouts can use the
 * same spacing.
 */
import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {GRID_IMAGE_SIZE} from '@/components/cards/ImageGridCard';
import {PagedList} from '@/components/lists/PagedList';
import {useListPadding} from '@/components/lists/useListPadding';
import {SimpleGridSkeleton} from '@/components/skeletons/GridSkeleton';
import type {usePages} from '@/models/lists/usePages';
import {moderateScale} from '@/theme/sizes';

type Props<Row> = {
  /**
   * Naming the hook's type with Row ties the loaded rows to the parameter of renderTile, so a
   * mismatch between them does not compile.
   */
  pages: ReturnType<typeof usePages<Row>>;
  renderTile: (row: Row, index: number) => ReactElement;
  /** Scrolls with the tiles. */
  header?: ReactElement;
  empty?: ReactElement;
};

/** A three-column grid of tiles, each an image with a name. */
export function TileGrid<Row>({pages, renderTile, header, empty}: Props<Row>) {
  return (
    <PagedList
      pages={pages}
      numColumns={3}
      ListHeaderComponent={header}
      skeleton={<TileGridSkeleton />}
      empty={empty}
      contentContainerStyle={useListPadding(10, 12)}
      renderItem={({item, index}) => <TileCell>{renderTile(item, index)}</TileCell>}
    />
  );
}

export const TileCell = ({children}: {children: ReactElement}) => <View style={styles.cell}>{children}</View>;

/**
 * The size comes from the image card's module, so a change to GRID_IMAGE_SIZE also reaches these
 * placeholders.
 */
export const TileGridSkeleton = () => (
  <SimpleGridSkeleton
    isRow
    listSize={5}
    {...GRID_IMAGE_SIZE}
    marginHorizontal={moderateScale(4)}
    containerStyle={styles.skeleton}
    rowContainerstyle={styles.skeletonRow}
  />
);

const styles = StyleSheet.create({
  cell: {alignItems: 'center', paddingVertical: moderateScale(6)},
  skeleton: {marginTop: moderateScale(6)},
  skeletonRow: {marginBottom: 16},
});
