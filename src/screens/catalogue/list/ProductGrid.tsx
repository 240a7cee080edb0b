import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ProductGridCard} from '@/components/cards/ProductGridCard';
import {PagedList} from '@/components/lists/PagedList';
import {ParagraphCardSkeleton} from '@/components/skeletons/ParagraphCardSkeleton';
import type {Product} from '@/domain/catalogue/product';
import type {usePages} from '@/models/lists/usePages';
import {pushRoute} from '@/routing/navigate';
import {haptics} from '@/platform/haptics';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';

type Props = {
  pages: ReturnType<typeof usePages<Product>>;
  /** Scrolls away with the rows. */
  head: ReactElement;
  wish: (product: Product) => Promise<void>;
};

/** Products, two in a row. Both a tap on one and its button open it. */
export function ProductGrid({pages, head, wish}: Props) {
  const {bottom} = useSafeAreaInsets();
  return (
    <PagedList
      pages={pages}
      numColumns={2}
      contentContainerStyle={[styles.list, {paddingBottom: bottom + moderateScaleVertical(24)}]}
      ListHeaderComponent={head}
      skeleton={<ParagraphCardSkeleton isRow listSize={3} />}
      renderItem={({item}) => (
        <View style={styles.cell}>
          <ProductGridCard
            data={item}
            onPress={() => open(item)}
            addToCart={() => {
              haptics.play('rigid');
              open(item);
            }}
            onAddtoWishlist={() => void wish(item)}
          />
        </View>
      )}
    />
  );
}

const open = (product: Product) => pushRoute('productDetail', {data: product});

const styles = StyleSheet.create({
  list: {paddingHorizontal: moderateScale(10)},
  cell: {alignItems: 'center', paddingVertical: moderateScaleVertical(7)},
});
