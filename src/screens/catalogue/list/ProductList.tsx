import type {StaticScreenProps} from '@react-navigation/native';
import {View} from 'react-native';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {SearchShortcutBar} from '@/components/inputs/SearchShortcutBar';
import {ListScreen} from '@/components/ListScreen';
import type {ProductListParams} from '@/domain/catalogue/routeData';
import {DomainConstants} from '@/domain/constants';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {MenuChips} from './MenuChips';
import {ProductGrid} from './ProductGrid';
import {useProductList} from './useProductList';

/** The route's parameters can change while the screen is open; the key then resets the filter and selected section. */
export function ProductList({route}: StaticScreenProps<RouteParams['productList']>) {
  const {data} = route.params;
  const listKey = [data.vendor, data.id, data.vendorData?.id, data.categoryInfo?.id].join();
  return <Products key={listKey} params={data} />;
}

function Products({params}: {params: ProductListParams}) {
  const styles = useStyles();
  const {pages, menu, section, selectSection, filter, onToggleWishlist} = useProductList(params);
  const type = params.vendor ? DomainConstants.VENDOR : DomainConstants.CATEGORY;
  return (
    <ListScreen title={params.name || params.translation?.[0]?.name}>
      <ProductGrid
        pages={pages}
        onToggleWishlist={onToggleWishlist}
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
                accessibilityLabel={`${Strings.SEARCH} ${params.name ?? ''}`}
                onPress={() => pushRoute('SearchProductVendorItem', {data: {type, id: params.id}})}
                containerStyle={styles.search}
              />
            </View>
          </View>
        }
      />
    </ListScreen>
  );
}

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
