/*
 * Shows one catalogue list as product cards below a header with a search button and either a
 * section menu or a filter button. The route's params become both the input of useProductList and
 * the key of the inner component, so a different list starts with fresh state. The hook hands back
 * the title, the pages to draw and the handlers, and this code only arranges them. A tap on a card
 * and a tap on its add button both lead to the product detail screen.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {View} from 'react-native';
import {ProductAddCard} from '@/components/cards/ProductAddCard';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {NoDataView} from '@/components/lists/NoDataView';
import {PagedList} from '@/components/lists/PagedList';
import {useListPadding} from '@/components/lists/useListPadding';
import {ProductListSkeleton} from '@/components/skeletons/ProductListSkeleton';
import {productListKey, type ProductListParams} from '@/domain/catalogue/routeData';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {LeftTitleListScreen} from '../LeftTitleListScreen';
import {MenuChips} from './MenuChips';
import {openProduct, openProductToAdd} from './openProduct';
import {useProductList} from './useProductList';

export function ProductList2({route}: StaticScreenProps<RouteParams['productList']>) {
  const {data} = route.params;
  // The hook keeps the selected section in state. Without the key, a section id chosen in one list
  // would still be set when the params change to another.
  return <Products key={productListKey(data)} params={data} />;
}

function Products({params}: {params: ProductListParams}) {
  const styles = useStyles();
  // With a menu, pages holds just the rows of the current section and its loadMore does nothing: a
  // section with from 10 and to 15 shows rows 10 to 14. The filter button is left out then,
  // because such a list cannot be filtered.
  const {title, pages, emptyText, menu, section, selectSection, filter, openSearch} = useProductList(params);
  return (
    <LeftTitleListScreen title={title}>
      <PagedList
        pages={pages}
        skeleton={<ProductListSkeleton isLoading isProductList />}
        empty={<NoDataView text={emptyText} />}
        contentContainerStyle={useListPadding(0)}
        ListHeaderComponent={
          <View style={styles.header}>
            {menu ? <MenuChips menu={menu} selectedId={section?.id} onSelect={selectSection} /> : null}
            <View style={styles.toolbar}>
              {menu ? null : (
                <HeaderIcon
                  icon={ImageMap.slider}
                  accessibilityLabel={Strings.FILTER}
                  onPress={() => filter.open()}
                  iconStyle={[styles.icon, filter.body && styles.activeIcon]}
                />
              )}
              <HeaderIcon
                icon={ImageMap.search}
                accessibilityLabel={`${Strings.SEARCH} ${title ?? ''}`}
                onPress={openSearch}
                iconStyle={styles.icon}
              />
            </View>
          </View>
        }
        renderItem={({item}) => (
          <ProductAddCard
            data={item}
            onPress={() => openProduct(item)}
            addToCart={() => openProductToAdd(item)}
          />
        )}
      />
    </LeftTitleListScreen>
  );
}

/**
 * activeIcon is added while the filter has a body, so the tint tells the user that products may be
 * hidden.
 */
const useStyles = makeStyles(t => ({
  header: {paddingHorizontal: moderateScale(10), borderTopWidth: 10, borderTopColor: t.surfaceVariant},
  toolbar: {flexDirection: 'row', justifyContent: 'flex-end', gap: moderateScale(4)},
  icon: {width: moderateScale(20), height: moderateScale(20)},
  activeIcon: {tintColor: t.accent},
}));
