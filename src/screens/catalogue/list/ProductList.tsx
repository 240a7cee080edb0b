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

/** An open screen may be sent to another list: nothing that was chosen for the old one stays. */
export function ProductList({route}: StaticScreenProps<RouteParams['productList']>) {
  const {data} = route.params;
  const which = [data.vendor, data.id, data.vendorData?.id, data.categoryInfo?.id].join();
  return <Products key={which} of={data} />;
}

function Products({of}: {of: ProductListParams}) {
  const styles = useStyles();
  const {pages, menu, part, openPart, filter, wish} = useProductList(of);
  const type = of.vendor ? DomainConstants.VENDOR : DomainConstants.CATEGORY;
  return (
    <ListScreen title={of.name || of.translation?.[0]?.name}>
      <ProductGrid
        pages={pages}
        wish={wish}
        head={
          <View>
            {menu ? <MenuChips menu={menu} chosen={part?.id} onChoose={openPart} /> : null}
            <View style={styles.tools}>
              {menu ? null : (
                <HeaderIcon
                  icon={filter.body ? ImageMap.filterSelected : ImageMap.filter}
                  accessibilityLabel={Strings.FILTER}
                  onPress={() => filter.open()}
                  style={styles.filter}
                />
              )}
              <SearchShortcutBar
                accessibilityLabel={`${Strings.SEARCH} ${of.name ?? ''}`}
                onPress={() => pushRoute('SearchProductVendorItem', {data: {type, id: of.id}})}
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
  tools: {
    flexDirection: 'row',
    gap: moderateScale(10),
    marginHorizontal: moderateScale(6), // the cells of the grid stand as far in
    marginTop: moderateScaleVertical(12),
    marginBottom: moderateScaleVertical(5),
  },
  filter: {width: 46, height: 'auto', borderRadius: 13, backgroundColor: t.sunken},
  search: {flex: 1, marginHorizontal: 0, marginBottom: 0, borderRadius: t.radius.lg},
}));
