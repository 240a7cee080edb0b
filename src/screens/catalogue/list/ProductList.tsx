/*
 * Shows a product list under a toolbar, with section chips when the list has a menu.
 * useProductList holds the logic and turns the route's params into pages, menu, filter and search;
 * the code here arranges them. Choosing a chip calls selectSection, and the selected section comes
 * back from the hook.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {View} from 'react-native';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {SearchShortcutBar} from '@/components/inputs/SearchShortcutBar';
import {ListScreen} from '@/components/ListScreen';
import {productListKey, type ProductListParams} from '@/domain/catalogue/routeData';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {MenuChips} from './MenuChips';
import {ProductGrid} from './ProductGrid';
import {useProductList} from './useProductList';

export function ProductList({route}: StaticScreenProps<RouteParams['productList']>) {
  const {data} = route.params;
  // The key ties state to the list being shown: when it changes, Products remounts and starts with
  // fresh pages and filters.
  return <Products key={productListKey(data)} params={data} />;
}

function Products({params}: {params: ProductListParams}) {
  const styles = useStyles();
  const {title, pages, emptyText, menu, section, selectSection, filter, openSearch} = useProductList(params);
  // Chips and the filter button exclude each other: a list with a menu gets the chips and no
  // filter. The filter icon turns to its selected form once a filter body exists. The fallback for
  // a missing title keeps the word "undefined" out of the search label.
  return (
    <ListScreen title={title}>
      <ProductGrid
        pages={pages}
        emptyText={emptyText}
        header={
          <View>
            {menu ? <MenuChips menu={menu} selectedId={section?.id} onSelect={selectSection} /> : null}
            <View style={styles.toolbar}>
              {menu ? null : (
                <HeaderIcon
                  icon={filter.body ? ImageMap.filterSelected : ImageMap.filter}
                  accessibilityLabel={Strings.FILTER}
                  onPress={() => filter.open()}
                  style={styles.filter}
                />
              )}
              <SearchShortcutBar
                accessibilityLabel={`${Strings.SEARCH} ${title ?? ''}`}
                onPress={openSearch}
                containerStyle={styles.search}
              />
            </View>
          </View>
        }
      />
    </ListScreen>
  );
}

/**
 * The automatic height lets the filter button stretch to match the search bar beside it. The zero
 * margins on the search bar leave the spacing to the toolbar's gap and margins.
 */
const useStyles = makeStyles(t => ({
  toolbar: {
    flexDirection: 'row',
    gap: moderateScale(10),
    marginHorizontal: moderateScale(6), // aligns with the grid's cards
    marginTop: moderateScaleVertical(12),
    marginBottom: moderateScaleVertical(5),
  },
  filter: {width: 46, height: 'auto', borderRadius: t.radius.lg, backgroundColor: t.surfaceVariant},
  search: {flex: 1, marginHorizontal: 0, marginBottom: 0, borderRadius: t.radius.lg},
}));
