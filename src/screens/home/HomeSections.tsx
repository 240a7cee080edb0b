/*
 * Renders the vendor, brand and product sections from home page data passed in as props. Each
 * section first checks whether it applies, using its data and in some cases the tenant's
 * preferences, and returns null if not. What remains is wrapped in one shared frame with a heading
 * and an optional link to the full list. Presses open routes directly, except on vendors, where
 * the caller decides.
 */
import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {FeaturedProductCard} from '@/components/cards/FeaturedProductCard';
import {VendorGridCard} from '@/components/cards/VendorGridCard';
import {HorizontalList} from '@/components/lists/HorizontalList';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {Product} from '@/domain/catalogue/product';
import type {Vendor} from '@/domain/catalogue/vendor';
import {DomainConstants} from '@/domain/constants';
import type {HomePageData} from '@/domain/home/records';
import {isSvg} from '@/domain/image';
import {Strings} from '@/languages/strings';
import {isClient} from '@/models/tenant/isClient';
import {openRoute} from '@/routing/navigate';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {gutter, moderateScale, moderateScaleVertical, renderedTextSize} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

// The titled sections of the third design's home. Each is left out if it has nothing to show.

const MAX_VENDORS = 4;
const BRAND_SIZE = moderateScale(96);

type VendorsProps = {vendors: readonly Vendor[]; limit?: number; onPress: (vendor: Vendor) => void};

/**
 * Shows at most limit vendors, 4 by default. With 6 vendors, 4 cards appear, and the link passes
 * all 6 to the full list as a route parameter.
 */
export function VendorsSection({vendors, limit = MAX_VENDORS, onPress}: VendorsProps) {
  const styles = useStyles();
  const nomenclature = useAppSelector(state => selectPreferences(state).vendors_nomenclature);
  if (!vendors.length) return null;
  // The tenant's own word for vendors is appended to the title. Without one, trim removes the
  // space that would be left at the end.
  const title = `${Strings.EXPLORE_STORES} ${nomenclature ?? ''}`.trim();
  const viewAll = () => openRoute('viewAllData', {data: vendors, type: title});
  // The link depends on the number of vendors, not on the limit: it appears from two vendors on,
  // even if both are already shown.
  return (
    <Section title={title} onViewAll={vendors.length > 1 ? viewAll : undefined}>
      {vendors.slice(0, limit).map(vendor => (
        <VendorGridCard
          key={vendor.id}
          data={vendor}
          onPress={() => onPress(vendor)}
          extraStyles={styles.vendor}
        />
      ))}
    </Section>
  );
}

export function BrandsSection({data: {brands, vendors, categories}}: {data: HomePageData}) {
  const styles = useStyles();
  // Having brands isn't enough. One category must also redirect to brands, and there must be at
  // least one vendor; if categories is missing, the result is undefined and the section is left
  // out.
  const hasBrandCategory = categories?.some(category => category.redirect_to === DomainConstants.BRAND);
  if (!hasBrandCategory || !brands?.length || !vendors?.length) return null;
  return (
    <Section title={Strings.POPULAR_BRANDS}>
      <HorizontalList
        data={brands}
        keyExtractor={brand => brand.id}
        renderItem={brand => (
          <Tap
            accessibilityLabel={brand.name || brand.translation?.[0]?.title || Strings.BRANDS}
            onPress={() => openRoute('BrandProducts', {data: brand})}
          >
            <Picture
              source={brand.image}
              prefix="proxy_url"
              width={BRAND_SIZE}
              height={BRAND_SIZE}
              contentFit={isSvg(brand.image) ? 'contain' : 'cover'}
              style={styles.brand}
            />
          </Tap>
        )}
      />
    </Section>
  );
}

/**
 * Chooses the product lists by tenant. A laundry business gets none, and one particular tenant
 * gets its featured products under a title of its own, without the new products. For the others,
 * both lists are tried, and a missing one becomes an empty array.
 */
export function ProductSections({data}: {data: HomePageData}) {
  const isLaundry = useAppSelector(state => selectPreferences(state).business_type === 'laundry');
  if (isLaundry) return null;
  if (isClient('lumbrosa'))
    return <ProductsSection title={Strings.ALCOHAL} products={data.featured_products ?? []} />;
  return (
    <>
      <ProductsSection title={Strings.FEATURED_PRODUCTS} products={data.featured_products ?? []} />
      <ProductsSection title={Strings.NEW_PRODUCTS} products={data.new_products ?? []} />
    </>
  );
}

/**
 * An empty list returns null before the frame is drawn, so no heading is left without products.
 */
function ProductsSection({title, products}: {title: string; products: readonly Product[]}) {
  if (!products.length) return null;
  return (
    <Section title={title}>
      <HorizontalList
        data={products}
        keyExtractor={product => product.id}
        gap={moderateScale(16)}
        renderItem={product => (
          <FeaturedProductCard item={product} onPress={() => openRoute('productDetail', {data: product})} />
        )}
      />
    </Section>
  );
}

/**
 * The link is rendered only if onViewAll is given, so a caller hides it by passing undefined. The
 * children get no horizontal padding here, which lets the lists scroll to the screen edges; the
 * vendor cards bring their own gutter margin.
 */
function Section({title, onViewAll, children}: {title: string; onViewAll?: () => void; children: ReactNode}) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text role="heading" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {onViewAll ? (
          <Tap onPress={onViewAll} hitSlop={10} style={styles.link}>
            <Text style={styles.linkText}>{Strings.VIEW_ALL}</Text>
          </Tap>
        ) : null}
      </View>
      {children}
    </View>
  );
}

/**
 * The heading can wrap. The title has a minimum width that depends on the rendered text size, so
 * when title and link don't fit beside each other, the link moves to the next line instead of
 * squeezing the title.
 */
const useStyles = makeStyles(t => ({
  section: {gap: moderateScaleVertical(12), paddingBottom: moderateScaleVertical(10)},
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: moderateScale(12),
    paddingHorizontal: gutter,
  },
  title: {...t.type('bold', 16), flex: 1, minWidth: renderedTextSize(110)},
  link: {
    paddingVertical: 6,
    paddingHorizontal: moderateScale(12),
    borderRadius: t.radius.full,
    backgroundColor: t.tint,
  },
  linkText: t.type('medium', 11, t.accent),
  vendor: {marginVertical: 2, marginHorizontal: gutter},
  brand: {borderRadius: t.radius.xl},
}));
