/*
 * Lays out a paged product list in two columns and connects each card to navigation and the
 * wishlist. Loading and paging belong to the caller's `pages`, which goes to PagedList unchanged
 * along with the skeleton and the empty view.
 */
import type {ReactElement} from 'react';
import {StyleSheet} from 'react-native';
import {ProductGridCard} from '@/components/cards/ProductGridCard';
import {NoDataView} from '@/components/lists/NoDataView';
import {PagedList} from '@/components/lists/PagedList';
import {useListPadding} from '@/components/lists/useListPadding';
import {ParagraphCardSkeleton} from '@/components/skeletons/ParagraphCardSkeleton';
import type {Product} from '@/domain/catalogue/product';
import {toggleWishlist} from '@/models/catalogue/wishlist';
import type {usePages} from '@/models/lists/usePages';
import {moderateScaleVertical} from '@/theme/sizes';
import {openProduct, openProductToAdd} from './openProduct';

type Props = {
  /**
   * Leaves out updateRows because the grid doesn't change rows itself, so callers may pass pages
   * without it.
   */
  pages: Omit<ReturnType<typeof usePages<Product>>, 'updateRows'>;
  /** Scrolls with the rows. */
  header: ReactElement;
  /**
   * Shown when there are no rows; if left out, NoDataView receives undefined.
   */
  emptyText?: string;
};

/** A two-column product grid. Both a card and its add button open the product detail screen. */
export function ProductGrid({pages, header, emptyText}: Props) {
  // The wishlist call returns a promise that is not awaited, which `void` makes explicit.
  return (
    <PagedList
      pages={pages}
      numColumns={2}
      contentContainerStyle={useListPadding(0, 10)}
      ListHeaderComponent={header}
      skeleton={<ParagraphCardSkeleton isRow listSize={3} />}
      empty={<NoDataView text={emptyText} />}
      renderItem={({item}) => (
        <ProductGridCard
          data={item}
          onPress={() => openProduct(item)}
          addToCart={() => openProductToAdd(item)}
          onAddtoWishlist={() => void toggleWishlist(item)}
          cardStyle={styles.card}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({card: {alignSelf: 'center', marginVertical: moderateScaleVertical(7)}});
