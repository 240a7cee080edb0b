/*
 * Shows a product under a large cover, with floating back and search buttons and a panel for the
 * details. It runs on the same hook as the other design, but with options of its own. The model
 * goes from the hook to the details panel, the total card and the add-on sheet, which all act
 * through its handlers. A skeleton or a retry takes the cover's place as long as there are no
 * details.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Stepper} from '@/components/buttons/Stepper';
import {ProductGridCard} from '@/components/cards/ProductGridCard';
import {VariantSets} from '@/components/catalogue/VariantSets';
import {DividerLine} from '@/components/DividerLine';
import {BackButton, HeaderIcon} from '@/components/headers/HeaderIcon';
import {Html} from '@/components/Html';
import {TryAgain} from '@/components/lists/TryAgain';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {productTitle} from '@/domain/catalogue/productView';
import type {ProductDetailParams} from '@/domain/catalogue/routeData';
import {Strings} from '@/languages/strings';
import {toggleWishlist} from '@/models/catalogue/wishlist';
import {pushRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AddonSheet} from './AddonSheet';
import {CheckboxOption, RoundSwatch} from './optionViews';
import {ProductCover} from './ProductCover';
import {ProductDetailSkeleton} from './ProductDetailSkeleton';
import {RelatedProducts} from './RelatedProducts';
import {TotalCard} from './TotalCard';
import {useProductDetail, useProductKey, type ProductDetailModel} from './useProductDetail';

/**
 * Defined outside the component so that the hook gets the same object on each render. With the
 * single step the quantity starts at 1 and moves by 1, whatever the product's minimum or batch
 * size.
 */
const options = {quantityStep: 'single', ignoresInventoryFlag: true, flashesUnavailable: true} as const;
/**
 * Sets the size of the floating buttons and also the space kept free for them above the skeleton.
 */
const BUTTON_SIZE = 45;

export function ProductDetail2({route}: StaticScreenProps<RouteParams['productDetail']>) {
  const {data} = route.params;
  // A changed key remounts Content, so quantity and selections start over for another product.
  return <Content key={useProductKey(data.id)} params={data} />;
}

function Content({params}: {params: ProductDetailParams}) {
  const styles = useStyles();
  // The screen reaches under the status bar, so the inset has to be added by hand. If the inset is
  // 47 and the scaled gap 10, the buttons start at 57 and the skeleton at 57 + 45 = 102.
  const top = useSafeAreaInsets().top + moderateScale(10);
  const product = useProductDetail(params.id, options);
  // The param's name suggests the opposite, but a true value hides the stepper and the search
  // button and makes the total card read-only.
  const isReadOnly = Boolean(params.showAddToCart);
  // The buttons stand outside the cover, so the way back is there during loading and after a
  // failure too.
  return (
    <ScreenWrapper extendsUnderStatusBar extendsUnderTabBar isLoadingB={product.isAdding}>
      <View style={[styles.buttons, {top}]}>
        <BackButton style={styles.button} />
        {isReadOnly ? null : (
          <HeaderIcon
            icon={ImageMap.search}
            accessibilityLabel={Strings.SEARCH}
            onPress={() => pushRoute('SearchProductVendorItem')}
            style={styles.button}
          />
        )}
      </View>
      {product.details ? (
        <ProductCover product={product.details}>
          <Details product={product} isReadOnly={isReadOnly} />
        </ProductCover>
      ) : product.hasFailed ? (
        <TryAgain onPress={product.refresh} />
      ) : (
        <View style={{marginTop: top + BUTTON_SIZE}}>
          <ProductDetailSkeleton />
        </View>
      )}
      <AddonSheet product={product} />
    </ScreenWrapper>
  );
}

/**
 * The panel's content. The title and stepper stay outside the ScrollView and remain in view while
 * the rest scrolls.
 */
function Details({product, isReadOnly}: {product: ProductDetailModel; isReadOnly: boolean}) {
  const styles = useStyles();
  // The screen also extends under the tab bar, so the scroll content needs this inset to bring its
  // last row clear of the lower edge.
  const {bottom} = useSafeAreaInsets();
  // Optional because the model's type allows missing details, although this component is rendered
  // only once they exist.
  const translation = product.details?.translation?.[0];
  // Only a stock of exactly 0 hides the stepper; an undefined stock keeps it. On a related card
  // the add button opens the product, just like a tap on the card, so nothing is added from here.
  // The heart toggles the wishlist without waiting for the result.
  return (
    <>
      <View style={styles.titleRow}>
        <Text numberOfLines={2} role="heading" style={styles.title}>
          {productTitle(product.details)}
        </Text>
        {product.remainingStock !== 0 && !isReadOnly ? (
          <Stepper
            quantity={product.quantity}
            onDecrement={product.decrease}
            onIncrement={product.increase}
            style={styles.stepper}
          />
        ) : null}
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{paddingHorizontal: gutter, paddingBottom: bottom + moderateScale(20)}}
      >
        {translation?.body_html ? (
          <>
            <Html html={translation.body_html} />
            <DividerLine lineStyle={styles.divider} />
          </>
        ) : null}
        <VariantSets
          sets={product.variantSets}
          choice={product.variants}
          onToggle={product.toggleVariant}
          TextOption={CheckboxOption}
          ColourOption={RoundSwatch}
        />
        <TotalCard product={product} isReadOnly={isReadOnly} />
        <RelatedProducts
          products={product.related}
          renderCard={(related, open) => (
            <ProductGridCard
              data={related}
              bottomText={Strings.VIEW_DETAIL}
              onPress={open}
              addToCart={open}
              onAddtoWishlist={() => void toggleWishlist(related)}
              cardStyle={styles.related}
            />
          )}
        />
      </ScrollView>
    </>
  );
}

/**
 * The button row lies above the cover through its zIndex, though it comes first in the tree. Its
 * box-none lets touches between the two buttons reach the images below.
 */
const useStyles = makeStyles(t => ({
  buttons: {
    position: 'absolute',
    zIndex: 1,
    start: gutter,
    end: gutter,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: t.radius.xl,
    backgroundColor: t.surface,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    marginHorizontal: gutter,
    marginBottom: moderateScaleVertical(10),
  },
  title: {...t.type('bold', 18), flex: 1},
  stepper: {width: 116},
  divider: {marginTop: moderateScaleVertical(6), marginBottom: moderateScaleVertical(16)},
  related: {marginVertical: 4}, // the list would clip the card's shadow
}));
