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
import {useSearchPicture} from '@/theme/searchPicture';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AddonSelectionModal} from './AddonSelectionModal';
import {Description} from './Description';
import {OrderRow} from './OrderRow';
import {ProductDetailSkeleton} from './ProductDetailSkeleton';
import {ProductFacts} from './ProductFacts';
import {ProductPictures} from './ProductPictures';
import {RelatedProducts} from './RelatedProducts';
import {useProductDetail, type ProductDetailModel} from './useProductDetail';
import {VariantSets} from './VariantSets';

/** Another product, currency or language is another page: nothing may be left of the old price. */
export function ProductDetail({route}: StaticScreenProps<RouteParams['productDetail']>) {
  const {data} = route.params;
  const currency = useAppSelector(selectCurrency)?.id;
  const language = useAppSelector(selectLanguage)?.id;
  return <Page key={[data.id, currency, language].join()} opened={data} />;
}

function Page({opened}: {opened: ProductDetailParams}) {
  const styles = useStyles();
  const search = useSearchPicture();
  const product = useProductDetail(opened.id);
  const {shown, hasFailed} = product;
  return (
    <ScreenWrapper isLoadingB={product.isAdding}>
      <HeaderBar
        centerTitle={(shown ?? opened).translation?.[0]?.title}
        rightIcon={opened.showAddToCart ? undefined : search}
        rightIconLabel={Strings.SEARCH}
        onPressRight={() => pushRoute('SearchProductVendorItem')}
      />
      {shown ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <ProductPictures media={shown.product_media} of={shown} onWish={() => void product.wish()} />
          <ProductFacts of={shown} price={product.price} isOutOfStock={product.isOutOfStock} />
          <DividerLine lineStyle={styles.rule} />
          <Description html={shown.translation?.[0]?.body_html} />
          <Order product={product} isOnlyShown={Boolean(opened.showAddToCart)} />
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

/** What can be chosen, and the way into the cart while there is one. */
function Order({product, isOnlyShown}: {product: ProductDetailModel; isOnlyShown: boolean}) {
  const styles = useStyles();
  const isNotMade = product.lookUp === 'none';
  return (
    <>
      <VariantSets sets={product.variantSets} choice={product.variants} onToggle={product.toggleVariant} />
      {isNotMade ? <Text style={styles.notMade}>{Strings.NOVARIANTPRODUCTAVAILABLE}</Text> : null}
      {product.canBeOrdered && !isNotMade && !isOnlyShown ? <OrderRow product={product} /> : null}
      {product.shown ? (
        <AddonSelectionModal
          productdetail={product.shown}
          isVisible={product.isChoosingAddons}
          onClose={product.closeAddons}
          onConfirm={product.confirmAddons}
          sets={product.addonSets}
          choice={product.addons}
          inNeed={product.inNeed}
          onToggle={product.toggleAddon}
        />
      ) : null}
    </>
  );
}

const useStyles = makeStyles(t => ({
  page: {paddingHorizontal: 16, paddingTop: 10, paddingBottom: 40},
  rule: {marginVertical: moderateScaleVertical(16)},
  notMade: t.type('medium', 13, t.danger),
}));
