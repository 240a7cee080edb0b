import type {StaticScreenProps} from '@react-navigation/native';
import {ScrollView, Text} from 'react-native';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {TryAgain} from '@/components/lists/TryAgain';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {ProductDetailParams} from '@/domain/catalogue/routeData';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {selectCurrency, selectLanguage} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useSearchIcon} from '@/theme/searchIcon';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AddonSelectionModal} from '@/components/catalogue/AddonSelectionModal';
import {AddToCartRow} from './AddToCartRow';
import {Description} from './Description';
import {ProductDetailSkeleton} from './ProductDetailSkeleton';
import {ProductPictures} from './ProductPictures';
import {ProductSummary} from './ProductSummary';
import {RelatedProducts} from './RelatedProducts';
import {useProductDetail, type ProductDetailModel} from './useProductDetail';
import {VariantSets} from '@/components/catalogue/VariantSets';

/** Remounts when the product, currency or language changes, so that no stale price is shown. */
export function ProductDetail({route}: StaticScreenProps<RouteParams['productDetail']>) {
  const {data} = route.params;
  const currency = useAppSelector(selectCurrency)?.id;
  const language = useAppSelector(selectLanguage)?.id;
  return <Content key={[data.id, currency, language].join()} params={data} />;
}

function Content({params}: {params: ProductDetailParams}) {
  const styles = useStyles();
  const searchIcon = useSearchIcon();
  const product = useProductDetail(params.id);
  const {details, hasFailed} = product;
  return (
    <ScreenWrapper isLoadingB={product.isAdding}>
      <HeaderBar
        centerTitle={(details ?? params).translation?.[0]?.title}
        rightIcon={params.showAddToCart ? undefined : searchIcon}
        rightIconLabel={Strings.SEARCH}
        onPressRight={() => pushRoute('SearchProductVendorItem')}
      />
      {details ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <ProductPictures
            media={details.product_media ?? undefined}
            product={details}
            onToggleWishlist={() => void product.onToggleWishlist()}
          />
          <ProductSummary product={details} price={product.price} isOutOfStock={product.isOutOfStock} />
          <DividerLine lineStyle={styles.divider} />
          <Description html={details.translation?.[0]?.body_html} />
          <PurchaseOptions product={product} isReadOnly={Boolean(params.showAddToCart)} />
          <RelatedProducts products={product.related} />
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
  const isUnavailable = product.lookupStatus === 'unavailable';
  return (
    <>
      <VariantSets sets={product.variantSets} choice={product.variants} onToggle={product.toggleVariant} />
      {isUnavailable ? <Text style={styles.unavailable}>{Strings.NOVARIANTPRODUCTAVAILABLE}</Text> : null}
      {product.canBeOrdered && !isUnavailable && !isReadOnly ? <AddToCartRow product={product} /> : null}
      {product.details ? (
        <AddonSelectionModal
          productdetail={product.details}
          isVisible={product.isAddonSheetOpen}
          onClose={product.closeAddons}
          onConfirm={product.confirmAddons}
          sets={product.addonSets}
          choice={product.addons}
          incompleteSets={product.incompleteSets}
          onToggle={product.toggleAddon}
        />
      ) : null}
    </>
  );
}

const useStyles = makeStyles(t => ({
  content: {paddingHorizontal: 16, paddingTop: 10, paddingBottom: 40},
  divider: {marginVertical: moderateScaleVertical(16)},
  unavailable: t.type('medium', 13, t.danger),
}));
