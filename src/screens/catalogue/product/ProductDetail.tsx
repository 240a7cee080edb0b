/*
 * Shows a product as one scrolling page: images, summary, description, variant options, order
 * controls and related products. The hook's model is the single source of state and is passed
 * down, so a variant tapped below also changes the price shown above. Until there are details the
 * page shows a skeleton, or a retry after a failure. The add-on sheet hangs on the same model and
 * opens over the page.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {ScrollView, Text} from 'react-native';
import {FeaturedProductCard} from '@/components/cards/FeaturedProductCard';
import {VariantSets} from '@/components/catalogue/VariantSets';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {TryAgain} from '@/components/lists/TryAgain';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {productTitle} from '@/domain/catalogue/productView';
import type {ProductDetailParams} from '@/domain/catalogue/routeData';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {useSearchIcon} from '@/theme/searchIcon';
import {gutter, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AddonSheet} from './AddonSheet';
import {AddToCartRow} from './AddToCartRow';
import {Description} from './Description';
import {ProductDetailSkeleton} from './ProductDetailSkeleton';
import {ProductPictures} from './ProductPictures';
import {ProductSummary} from './ProductSummary';
import {RelatedProducts} from './RelatedProducts';
import {useProductDetail, useProductKey, type ProductDetailModel} from './useProductDetail';

export function ProductDetail({route}: StaticScreenProps<RouteParams['productDetail']>) {
  const {data} = route.params;
  // When the key changes, React mounts Content anew and drops the state held by its hooks, so
  // choices made for one product do not carry over to another.
  return <Content key={useProductKey(data.id)} params={data} />;
}

function Content({params}: {params: ProductDetailParams}) {
  const styles = useStyles();
  const searchIcon = useSearchIcon();
  // Called without options, so this design uses the hook's default quantity and stock rules, while
  // the other design passes its own.
  const product = useProductDetail(params.id);
  const {details, hasFailed} = product;
  // Details are checked before the failure, so once a product is there, a later failure does not
  // replace it with the retry view. The header title comes from the route params until the details
  // arrive. A true showAddToCart removes the search icon as well as the order controls, despite
  // its name.
  return (
    <ScreenWrapper isLoadingB={product.isAdding}>
      <HeaderBar
        centerTitle={productTitle(details ?? params)}
        rightIcon={params.showAddToCart ? undefined : searchIcon}
        rightIconLabel={Strings.SEARCH}
        onPressRight={() => pushRoute('SearchProductVendorItem')}
      />
      {details ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <ProductPictures product={details} />
          <ProductSummary product={details} price={product.price} isOutOfStock={product.isOutOfStock} />
          <DividerLine lineStyle={styles.divider} />
          <Description html={details.translation?.[0]?.body_html} />
          <PurchaseOptions product={product} isReadOnly={Boolean(params.showAddToCart)} />
          <RelatedProducts
            products={product.related}
            renderCard={(item, open) => <FeaturedProductCard item={item} onPress={open} />}
          />
        </ScrollView>
      ) : hasFailed ? (
        <TryAgain onPress={product.refresh} />
      ) : (
        <ProductDetailSkeleton />
      )}
    </ScreenWrapper>
  );
}

/** The variant options and, if the product can be ordered, the add-to-cart controls. */
function PurchaseOptions({product, isReadOnly}: {product: ProductDetailModel; isReadOnly: boolean}) {
  const styles = useStyles();
  // This status replaces the order controls with a notice. The variant options stay, so that the
  // user can pick another combination.
  const isUnavailable = product.lookupStatus === 'unavailable';
  // The controls need all three: an orderable product, an available variant and a page that is not
  // read-only. The sheet stands outside that condition because it follows the model's own open
  // state.
  return (
    <>
      <VariantSets sets={product.variantSets} choice={product.variants} onToggle={product.toggleVariant} />
      {isUnavailable ? <Text style={styles.unavailable}>{Strings.NOVARIANTPRODUCTAVAILABLE}</Text> : null}
      {product.canBeOrdered && !isUnavailable && !isReadOnly ? <AddToCartRow product={product} /> : null}
      <AddonSheet product={product} />
    </>
  );
}

/**
 * The side padding belongs to the scroll content and not to the sections, so they all line up and
 * add no gutter of their own.
 */
const useStyles = makeStyles(t => ({
  content: {paddingHorizontal: gutter, paddingTop: 10, paddingBottom: 40},
  divider: {marginVertical: moderateScaleVertical(16)},
  unavailable: t.type('medium', 13, t.danger),
}));
