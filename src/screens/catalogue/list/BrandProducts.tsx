/*
 * Shows one brand's products in a grid, under its picture and the sort and filter bar.
 * useFilteredProducts drives the loading: it calls loadPage with the current filter and page, and
 * gives back the rows, the extra data about the brand and the filter controls. The variants in
 * that extra data supply the choices for the filter screen.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {Actions} from '@/actions/actions';
import {ListScreen} from '@/components/ListScreen';
import {LetterboxedPicture} from '@/components/pictures/LetterboxedPicture';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {sortGroup, variantGroups, type FilterBody} from '@/domain/catalogue/filter';
import type {Brand, Product, VariantSet} from '@/domain/catalogue/product';
import type {BrandProductsParams} from '@/domain/catalogue/routeData';
import {DomainConstants} from '@/domain/constants';
import {useFilteredProducts} from '@/models/catalogue/useFilteredProducts';
import type {RouteParams} from '@/routing/params';
import {gutter, moderateScaleVertical, width} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {SortAndFilter} from '@/components/catalogue/SortAndFilter';
import {ProductGrid} from './ProductGrid';

export function BrandProducts({route}: StaticScreenProps<RouteParams['BrandProducts']>) {
  const {data} = route.params;
  // A different brand id remounts Products, so pages and filters of the previous brand are not
  // carried over.
  return <Products key={data.id} params={data} />;
}

const IMAGE_SIZE = {width: width - 2 * gutter, height: width / 3};

function Products({params}: {params: BrandProductsParams}) {
  const sort = sortGroup('most_purchased');
  // The second callback lists the sort group along with the variants, while the filter screen
  // below is opened with the variants alone, since sorting has its own sheet in the bar.
  const {pages, meta, filter, onToggleWishlist} = useFilteredProducts(
    (body, page) => loadPage(params.id, body, page),
    ({filterVariant}) => [sort, ...variantGroups(filterVariant)],
  );
  // Route values come last and win over the loaded brand, so what the previous screen passed stays
  // in place once the response arrives.
  const {name, translation, image} = {...meta.brand, ...params};
  // The header shows the picture if there is one, a skeleton while the brand is still loading, and
  // otherwise nothing, so a brand without a picture leaves no gap.
  return (
    <ListScreen
      title={name || translation?.[0]?.title}
      searchScope={{type: DomainConstants.BRAND, id: params.id}}
    >
      <ProductGrid
        pages={pages}
        onToggleWishlist={onToggleWishlist}
        header={
          <View>
            {image ? (
              <LetterboxedPicture source={image} {...IMAGE_SIZE} style={styles.image} />
            ) : meta.brand || !pages.loading ? null : (
              <SkeletonPulse style={styles.image}>
                <SkeletonBox {...IMAGE_SIZE} radius={radius.lg} />
              </SkeletonPulse>
            )}
            <SortAndFilter
              sort={sort}
              filter={filter}
              onFilter={() => filter.open(variantGroups(meta.filterVariant))}
            />
          </View>
        }
      />
    </ListScreen>
  );
}

/**
 * `brand` and `filterVariant` are optional because a filtered request returns rows alone.
 */
type Page = {rows: readonly Product[]; brand?: Brand; filterVariant?: VariantSet[]};

const PAGE_SIZE = 12;

/**
 * Picks the endpoint by whether a filter is set. The two responses nest their rows differently,
 * and this evens that out. Both use the same page size, so page numbers mean the same in either
 * case.
 */
async function loadPage(id: number, filter: FilterBody | undefined, page: number): Promise<Page> {
  const query = {limit: PAGE_SIZE, page};
  if (filter) return {rows: (await Actions.getBrandProductsByFilters([id], filter, query)).data.data};
  const {brand, products, filterVariant} = (await Actions.getBrandProductsByBrandId([id], query)).data;
  return {rows: products.data, brand, filterVariant};
}

const styles = StyleSheet.create({
  image: {alignSelf: 'center', marginVertical: moderateScaleVertical(12), borderRadius: radius.lg},
});
