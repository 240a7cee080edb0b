import type {StaticScreenProps} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Actions} from '@/actions/actions';
import {GRID_IMAGE_SIZE, ImageGridCard} from '@/components/cards/ImageGridCard';
import {AnimatedListPlaceholder} from '@/components/lists/AnimatedListPlaceholder';
import {PagedList} from '@/components/lists/PagedList';
import {ListScreen} from '@/components/ListScreen';
import {SimpleGridSkeleton} from '@/components/skeletons/GridSkeleton';
import type {VendorDetailParams} from '@/domain/catalogue/routeData';
import {rowsOf} from '@/domain/catalogue/rows';
import type {VendorCategory} from '@/domain/catalogue/vendor';
import {DomainConstants} from '@/domain/constants';
import {usePages} from '@/models/lists/usePages';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {moderateScale} from '@/theme/sizes';

/** Shows the categories of a vendor's menu, or the subcategories of a home category. */
export function VendorDetail({route}: StaticScreenProps<RouteParams['VendorDetail']>) {
  const {data} = route.params;
  return <CategoryGrid key={`${data.rootProducts} ${data.item.id}`} params={data} />;
}

function CategoryGrid({params: {item, rootProducts}}: {params: VendorDetailParams}) {
  const {bottom} = useSafeAreaInsets();
  const pages = usePages<VendorCategory>(async page => (page === 1 ? loadCategories(item) : []));
  const load = useEffectEvent(() => void pages.reset());
  useEffect(() => load(), []);

  const openCategory = (category: VendorCategory) =>
    openRoute('productList', {
      data: {
        id: category.id,
        name: category.name,
        rootProducts,
        vendor: Boolean(rootProducts),
        vendorData: item,
        categoryInfo: category,
      },
    });

  return (
    <ListScreen title={item.name}>
      <PagedList
        pages={pages}
        numColumns={3}
        skeleton={
          <SimpleGridSkeleton
            isRow
            listSize={5}
            {...GRID_IMAGE_SIZE}
            marginHorizontal={moderateScale(4)}
            containerStyle={styles.skeleton}
            rowContainerstyle={styles.skeletonRow}
          />
        }
        empty={<AnimatedListPlaceholder />}
        contentContainerStyle={{...styles.list, paddingBottom: bottom + moderateScale(20)}}
        renderItem={({item: category, index}) => (
          <View style={styles.cell}>
            <ImageGridCard
              data={category}
              cardIndex={index}
              withTextBG
              onPress={() => openCategory(category)}
            />
          </View>
        )}
      />
    </ListScreen>
  );
}

/** Subcategories come from the ordinary category list endpoint, but all in one response. */
async function loadCategories(item: VendorDetailParams['item']): Promise<readonly VendorCategory[]> {
  if ('redirect_to' in item && item.redirect_to === DomainConstants.SUBCATEGORY) {
    const {data} = await Actions.getDataByCategoryId([item.id], {limit: 12, page: 1}, {groups: ['base']});
    return rowsOf(data?.listData) as VendorCategory[];
  }
  return (await Actions.getVendorDetail({vendor_id: item.id})).data ?? [];
}

const styles = StyleSheet.create({
  list: {paddingTop: moderateScale(10), paddingHorizontal: moderateScale(12)},
  cell: {alignItems: 'center', paddingVertical: moderateScale(6)},
  skeleton: {marginTop: moderateScale(6)},
  skeletonRow: {marginBottom: 16},
});
