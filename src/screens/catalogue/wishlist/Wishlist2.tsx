import {ProductRowCard} from '@/components/cards/ProductRowCard';
import {NoDataView} from '@/components/lists/NoDataView';
import {PagedList} from '@/components/lists/PagedList';
import {useListPadding} from '@/components/lists/useListPadding';
import {ListScreen} from '@/components/ListScreen';
import {ProductRowSkeleton} from '@/components/skeletons/ProductRowSkeleton';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {Strings} from '@/languages/strings';
import {openProduct} from '../list/openProduct';
import {useWishlist} from './useWishlist';

/** The saved products as rows. A product is removed on its detail screen. */
export function Wishlist2() {
  const pages = useWishlist();
  return (
    <ListScreen title={Strings.WISHLIST}>
      <PagedList
        pages={pages}
        skeleton={<WishlistPlaceholder />}
        empty={<NoDataView text={Strings.NODATAFOUND} />}
        contentContainerStyle={useListPadding(14, 15)}
        renderItem={({item}) => <ProductRowCard data={item} onPress={() => openProduct(item)} />}
      />
    </ListScreen>
  );
}

const WishlistPlaceholder = () => (
  <SkeletonPulse>
    {[1, 2, 3, 4, 5, 6, 7].map(row => (
      <ProductRowSkeleton key={row} widthTop={80} rectWidthBottom={80} />
    ))}
  </SkeletonPulse>
);
