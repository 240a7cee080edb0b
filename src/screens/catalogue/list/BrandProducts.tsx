import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {Actions} from '@/actions/actions';
import {ListScreen} from '@/components/ListScreen';
import {WholePicture} from '@/components/pictures/WholePicture';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {sortGroup, variantGroups, type FilterBody} from '@/domain/catalogue/filter';
import type {Brand, Product, VariantSet} from '@/domain/catalogue/product';
import type {BrandProductsParams} from '@/domain/catalogue/routeData';
import {DomainConstants} from '@/domain/constants';
import {useFilteredProducts} from '@/models/catalogue/useFilteredProducts';
import type {RouteParams} from '@/routing/params';
import {gutter, moderateScaleVertical, width} from '@/theme/sizes';
import {ProductGrid} from './ProductGrid';
import {SortAndFilter} from '../filter/SortAndFilter';

export function BrandProducts({route}: StaticScreenProps<RouteParams['BrandProducts']>) {
  const {data} = route.params;
  return <Products key={data.id} of={data} />;
}

const PICTURE = {width: width - 2 * gutter, height: width / 3};

function Products({of}: {of: BrandProductsParams}) {
  const sort = sortGroup('most_purchased');
  const {pages, head, filter, wish} = useFilteredProducts(
    (body, page) => load(of.id, body, page),
    ({filterVariant}) => [sort, ...variantGroups(filterVariant)],
  );
  const {name, translation, image} = {...head.brand, ...of};
  return (
    <ListScreen title={name || translation?.[0]?.title} searchIn={{type: DomainConstants.BRAND, id: of.id}}>
      <ProductGrid
        pages={pages}
        wish={wish}
        head={
          <View>
            {image ? (
              <WholePicture of={image} {...PICTURE} style={styles.picture} />
            ) : head.brand || !pages.first ? null : (
              <SkeletonPulse style={styles.picture}>
                <SkeletonBox {...PICTURE} radius={12} />
              </SkeletonPulse>
            )}
            <SortAndFilter
              sort={sort}
              filter={filter}
              onFilter={() => filter.open(variantGroups(head.filterVariant))}
            />
          </View>
        }
      />
    </ListScreen>
  );
}

type Page = {rows: readonly Product[]; brand?: Brand; filterVariant?: VariantSet[]};

const PAGE = 12;

async function load(id: number, filter: FilterBody | undefined, page: number): Promise<Page> {
  const query = {limit: PAGE, page};
  if (filter) return {rows: (await Actions.getBrandProductsByFilters([id], filter, query)).data.data};
  const {brand, products, filterVariant} = (await Actions.getBrandProductsByBrandId([id], query)).data;
  return {rows: products.data, brand, filterVariant};
}

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', marginVertical: moderateScaleVertical(12), borderRadius: 12},
});
