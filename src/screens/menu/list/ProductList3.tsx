/*
 * Builds the product list screen from three models: useMenuList supplies the data and cart,
 * useMenuFilter reduces it to rows and headings, and useMenuScroll links those headings to the
 * list's position. Content shows a skeleton until the first model has loaded, then hands over to
 * Menu. Menu gives the same headings and scroll object to the sticky tabs and the cart bar, so a
 * section index means the same in each.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {ActivityIndicator, Text, View} from 'react-native';
import {BackButton} from '@/components/headers/HeaderIcon';
import {List} from '@/components/lists/List';
import {NoDataView} from '@/components/lists/NoDataView';
import {TryAgain} from '@/components/lists/TryAgain';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {productListKey, type ProductListParams} from '@/domain/catalogue/routeData';
import type {Heading, MenuRow} from '@/domain/menu/menuRows';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {gutter, height, moderateScale, sliderWidth} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {InlineCartSheets} from '../cart/InlineCartSheets';
import {MenuItemRow} from '../MenuItemRow';
import {MenuItemShimmer} from '../MenuItemShimmer';
import {CartBar} from './CartBar';
import {InfoRow} from './InfoRow';
import {listHeading} from './listHeading';
import {ChildCategories, MenuFilters} from './MenuFilters';
import {SectionTabs, StickyHeader, TABS_HEIGHT} from './StickyHeader';
import {TITLE_BAR_HEIGHT, TitleBar} from './TitleBar';
import {useMenuFilter} from './useMenuFilter';
import {useMenuList, type MenuListModel} from './useMenuList';
import {useMenuScroll} from './useMenuScroll';
import {VendorBanner} from './VendorBanner';

/** The products of a category or a vendor, as rows with an inline cart. */
export function ProductList3({route}: StaticScreenProps<RouteParams['productList']>) {
  // The key is derived from the route data, so data with another key mounts a new Content and no
  // filter, selection or scroll state carries over from the previous list.
  const {data} = route.params;
  return <Content key={productListKey(data)} params={data} />;
}

/**
 * The skeleton has its own back button because the title bar isn't there yet, so a slow load can
 * still be left. The cart sheets sit outside the loading branch and stay mounted when it changes.
 */
function Content({params}: {params: ProductListParams}) {
  const styles = useStyles();
  const model = useMenuList(params);
  return (
    <ScreenWrapper>
      {model.isLoading ? (
        <View style={styles.skeleton}>
          <BackButton style={styles.skeletonBack} />
          <SkeletonPulse style={styles.skeletonBanner}>
            <SkeletonBox width={sliderWidth} height={100} radius={radius.sm} />
          </SkeletonPulse>
          <MenuItemShimmer count={params.isVendorList ? 5 : 7} />
        </View>
      ) : (
        <Menu params={params} model={model} />
      )}
      <InlineCartSheets cart={model.cart} />
    </ScreenWrapper>
  );
}

/**
 * Defined outside the component, these keep their identity between renders. The type lets the list
 * reuse a heading's view for headings and a product's view for products.
 */
const keyOf = (row: MenuRow) => row.key;
const typeOf = (row: MenuRow) => row.type;
/** Filtering replaces rows under a header that must stay where it is. */
const fixedPosition = {disabled: true};

function Menu({params, model}: {params: ProductListParams; model: MenuListModel}) {
  const styles = useStyles();
  const {cart, pages, vendor, category, sections, offers, listedId, selectChild} = model;
  // The vendor takes precedence over the category when both are present.
  const heading = listHeading(params, vendor ?? category, listedId);
  // With a banner, the title bar appears only in the sticky header; without one, it stands
  // permanently above the list.
  const hasBanner = Boolean(vendor?.categoriesList);
  const filter = useMenuFilter(sections, pages.rows);
  const {rows, headings} = filter;
  // The second argument is the height the sticky header covers, so that a section isn't left
  // beneath it: 44 for the tabs alone, or 44 + 52 = 96 when the title bar is in it too. Whatever
  // remains after taking out list and onScroll is passed on as the scroll object.
  const {list, onScroll, ...scroll} = useMenuScroll(
    headings,
    TABS_HEIGHT + (hasBanner ? TITLE_BAR_HEIGHT : 0),
  );

  // Child categories depend on the category alone, while the filters need sections, so either can
  // appear without the other.
  const header = (
    <View style={[styles.header, !hasBanner && styles.headerUnderBar]}>
      {vendor && hasBanner ? <VendorBanner vendor={vendor} name={heading.title} /> : null}
      {vendor ? <InfoRow vendor={vendor} offers={offers} /> : null}
      {sections ? <MenuFilters filter={filter} /> : null}
      {category?.childs?.length ? (
        <ChildCategories categories={category.childs} selectedId={listedId} onSelect={selectChild} />
      ) : null}
    </View>
  );
  // Passing no data while loading, or after a sectioned menu failed, brings up EmptyState instead
  // of rows. A list without sections keeps its loaded rows after a failed page and loads more at
  // its end; a sectioned one has no paging. Without headings, the sticky header needs a banner and
  // at least 7 rows. The cart bar is hidden while there is search text.
  return (
    <>
      {hasBanner ? null : <TitleBar {...heading} />}
      <View style={styles.body}>
        <List
          ref={list}
          data={pages.loading || (sections && pages.failed) ? undefined : rows}
          keyExtractor={keyOf}
          getItemType={typeOf}
          renderItem={({item}) =>
            item.type === 'heading' ? (
              <SectionHeading heading={item} />
            ) : (
              <MenuItemRow product={item.product} cart={cart} />
            )
          }
          ListHeaderComponent={header}
          ListEmptyComponent={<EmptyState pages={pages} />}
          ListFooterComponent={<Footer pages={pages} />}
          onEndReached={sections ? undefined : pages.loadMore}
          onScroll={onScroll}
          keyboardDismissMode="on-drag"
          maintainVisibleContentPosition={fixedPosition}
        />
        {headings.length || (hasBanner && rows.length > 6) ? (
          <StickyHeader scroll={scroll}>
            {hasBanner ? <TitleBar {...heading} /> : null}
            {headings.length ? <SectionTabs headings={headings} scroll={scroll} /> : null}
          </StickyHeader>
        ) : null}
        {filter.searchInput ? null : <CartBar headings={headings} scroll={scroll} />}
      </View>
    </>
  );
}

/**
 * A section whose count is 0 keeps its heading but in a muted colour, which comes second in the
 * array to override the first style.
 */
function SectionHeading({heading: {title, count}}: {heading: Heading}) {
  const styles = useStyles();
  return (
    <Text role="heading" style={[styles.section, !count && styles.emptySection]}>
      {title}
    </Text>
  );
}

function EmptyState({pages}: Pick<MenuListModel, 'pages'>) {
  const styles = useStyles();
  // Loading is checked first, so a retry shows placeholders again. After that, a failure offers
  // another try and only a successful but empty result says that nothing was found.
  if (pages.loading) return <MenuItemShimmer count={5} />;
  return (
    <View style={styles.empty}>
      {pages.failed ? <TryAgain onPress={pages.retry} /> : <NoDataView text={Strings.NODATAFOUND} />}
    </View>
  );
}

/** Leaves room for the cart bar under the last row. */
function Footer({pages}: Pick<MenuListModel, 'pages'>) {
  const styles = useStyles();
  const {accent} = useTheme();
  // The retry button appears here only when there are rows above it; with none, EmptyState offers
  // it in the middle of the screen.
  return (
    <View style={styles.footer}>
      {pages.loadingMore ? <ActivityIndicator color={accent} aria-label={Strings.LOADING} /> : null}
      {pages.failed && pages.rows.length ? <TryAgain onPress={pages.retry} /> : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  skeleton: {flex: 1, overflow: 'hidden'},
  skeletonBack: {alignSelf: 'flex-start', margin: 4},
  skeletonBanner: {alignItems: 'center', marginBottom: 12},
  body: {flex: 1},
  header: {gap: 10},
  headerUnderBar: {paddingTop: 4},
  section: {...t.type('bold', 17), paddingTop: 20, paddingBottom: 2, paddingHorizontal: gutter},
  emptySection: {color: t.textMuted},
  empty: {minHeight: height * 0.5},
  footer: {paddingTop: 16, paddingBottom: moderateScale(130)},
}));
