/*
 * Builds a scrolling home page from the `home` model and the banners in the store. Each section
 * decides for itself what to show, so loading or a failure replaces a section and not the whole
 * page. Skeletons stand in for the banners and the grid while loading, and after a failure the
 * grid's place holds a retry button that calls `home.load`. The cuisine strip is constant and
 * appears in every state, while its heading needs at least one vendor.
 */
import {ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {SearchShortcutBar} from '@/components/inputs/SearchShortcutBar';
import {ListPlaceholder} from '@/components/lists/ListPlaceholder';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {TryAgain} from '@/components/lists/TryAgain';
import {CardSkeleton} from '@/components/skeletons/CardSkeleton';
import {ProductListSkeleton} from '@/components/skeletons/ProductListSkeleton';
import {Strings} from '@/languages/strings';
import type {HomeModel} from '@/models/home/useHome';
import {useAppSelector} from '@/store/store';
import {gutter, moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {RoundedBannerCarousel} from '../RoundedBannerCarousel';
import {CategoryGridTile} from './CategoryGridTile';

const CUISINES = ['Beverages', 'Snacks', 'Rice', 'Sweets'];

/**
 * Four cuisines become eight circles, and an empty list stays empty. The copies are the same
 * objects with the same ids, so lists built with this are keyed by index; ids as keys would
 * collide.
 */
const twice = <Item,>(items: readonly Item[]) => [...items, ...items];

/** A home body with a search bar, banners, a grid of categories and a fixed strip of cuisines. */
export function DashBoardSix({home}: {home: HomeModel}) {
  const styles = useStyles();
  const theme = useTheme();
  const {bottom} = useSafeAreaInsets();
  // The fallback stands outside the selector. A new `[]` returned from inside it would look like a
  // change at each store update and re-render the page.
  const banners = useAppSelector(state => state.initBoot.appData.banners) ?? [];
  const {data, isLoading} = home;
  // Without banners that section is left out even during loading, so no skeleton appears for
  // something that will not follow. For the grid, loading is tested before failure. The length
  // checks are ternaries because `length && ...` would leave a bare 0 outside a `Text`, which
  // React Native rejects.
  return (
    <ScrollView
      alwaysBounceVertical
      refreshControl={pullToRefresh(theme, home.isRefreshing, home.handleRefresh)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, {paddingBottom: bottom + moderateScaleVertical(32)}]}
    >
      <SearchShortcutBar containerStyle={styles.search} />
      {!banners.length ? null : isLoading ? (
        <CardSkeleton cardWidth={width - 2 * gutter} height={180} containerStyle={styles.inset} />
      ) : (
        <RoundedBannerCarousel bannerData={banners} onPress={home.bannerPress} isPagination />
      )}
      {isLoading ? (
        <View>
          <ListPlaceholder isLoading listSize={1} isRow />
          <ProductListSkeleton isLoading isProductList />
        </View>
      ) : home.hasFailed ? (
        <TryAgain onPress={home.load} />
      ) : (
        <View style={styles.grid}>
          {twice(data.categories ?? []).map((category, index) => (
            <CategoryGridTile key={index} data={category} onPress={() => home.onPressCategory(category)} />
          ))}
        </View>
      )}
      {data.vendors?.length ? (
        <Text role="heading" style={[styles.heading, styles.inset]}>
          {Strings.CHOOSE_FROM_CUISINES}
        </Text>
      ) : null}
      <ScrollView
        horizontal
        tabIndex={0} // it holds no control, and a keyboard must still be able to scroll it
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {twice(CUISINES).map((label, index) => (
          <View key={index}>
            <View style={styles.circle} />
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </ScrollView>
    </ScrollView>
  );
}

/**
 * `page` has no horizontal padding, so the strip can scroll right up to the screen's edges. The
 * sections set their own distance instead: the heading and the banner skeleton through `inset`,
 * the grid and the strip through padding.
 */
const useStyles = makeStyles(t => ({
  page: {gap: moderateScaleVertical(16)},
  inset: {marginHorizontal: gutter},
  search: {marginBottom: 0, borderRadius: t.radius.full},
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: moderateScale(12), paddingHorizontal: gutter / 2},
  heading: t.type('bold', 16),
  strip: {gap: moderateScale(14), paddingHorizontal: gutter},
  circle: {width: 70, height: 70, borderRadius: t.radius.full, backgroundColor: t.border},
  label: {...t.type('bold', 11), marginTop: 6, textAlign: 'center'},
}));
