import {useState} from 'react';
import {View} from 'react-native';
import {ProductGridCard} from '@/components/cards/ProductGridCard';
import {NoDataView} from '@/components/lists/NoDataView';
import {PagedList} from '@/components/lists/PagedList';
import {OrderListSkeleton} from '@/components/orders/OrderListSkeleton';
import {TextTabBar} from '@/components/tabs/TextTabBar';
import type {Product} from '@/domain/catalogue/product';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import {ImageMap} from '@/theme/images';
import {gutter, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CARD_GAP, useCardListPadding} from '../cardList';
import {storeHeader, VendorModeScreen} from '../VendorModeScreen';
import {useVendorProducts} from './useVendorProducts';
import {VendorProductRow} from './VendorProductRow';

const GRID_CARD_WIDTH = (width - 2 * gutter - CARD_GAP) / 2;

/** Opens the product read-only, which is what `showAddToCart` means despite its name. */
const openProduct = (product: Product) =>
  pushRoute('productDetail', {data: {...product, showAddToCart: true}});

/** The products of the selected store, by category. */
export function VendorProducts() {
  const {owned, pages, categories, selectCategory} = useVendorProducts();
  const [isGrid, setGrid] = useState(false);
  const styles = useStyles();
  const padding = useCardListPadding();
  const header = {
    ...storeHeader(owned),
    rightIcon: isGrid ? ImageMap.gridViewIcon : ImageMap.listViewIcon,
    rightIconLabel: isGrid ? Strings.SHOW_AS_LIST : Strings.SHOW_AS_GRID,
    onPressRight: () => setGrid(!isGrid),
  };
  return (
    <VendorModeScreen header={header}>
      {categories.length ? (
        <TextTabBar
          tabBarItems={categories}
          onPress={selectCategory}
          customContainerStyle={styles.tabBar}
          topBarMainView={styles.tab}
        />
      ) : null}
      <PagedList
        key={String(isGrid)}
        pages={pages}
        numColumns={isGrid ? 2 : 1}
        skeleton={<OrderListSkeleton />}
        empty={<NoDataView text={Strings.NODATAFOUND} />}
        contentContainerStyle={padding}
        renderItem={({item, index}) =>
          isGrid ? (
            <View style={[styles.cell, index % 2 === 1 && styles.secondCell]}>
              <ProductGridCard
                // An owner has no use for the wishlist button here.
                data={{...item, is_wishlist: false}}
                cardWidth={GRID_CARD_WIDTH}
                bottomText={Strings.VIEW_DETAIL}
                onPress={() => openProduct(item)}
                addToCart={() => openProduct(item)}
              />
            </View>
          ) : (
            <VendorProductRow data={item} onPress={() => openProduct(item)} />
          )
        }
      />
    </VendorModeScreen>
  );
}

const useStyles = makeStyles(t => ({
  tabBar: {backgroundColor: t.background},
  tab: {minWidth: width / 3},
  cell: {paddingBottom: CARD_GAP},
  secondCell: {alignItems: 'flex-end'},
}));
