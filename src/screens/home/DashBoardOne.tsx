/*
 * Renders the scrolling home body and decides what the category area shows. The home model
 * supplies the modes, categories, status flags and callbacks, while the banners come straight from
 * the store. The category area tests its states in a fixed order: failed, loading, empty, then the
 * grid. Loading and loaded content go through the same mosaic and grid code, so the skeleton has
 * the shape of the real page.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {NoDataView} from '@/components/lists/NoDataView';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {TryAgain} from '@/components/lists/TryAgain';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import type {HomeModel} from '@/models/home/useHome';
import {useAppSelector} from '@/store/store';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {useIsAfterFirstCommit} from '@/utils/useIsAfterFirstCommit';
import {BannerCarousel} from './BannerCarousel';
import {CategoryBlurTile} from './CategoryBlurTile';
import {mosaic} from './mosaic';
import {ServiceModeTabs} from './ServiceModeTabs';
import {SpanGrid} from './SpanGrid';

/** The first design's home body: banners, service mode tabs and a mosaic of categories. */
export function DashBoardOne({home}: {home: HomeModel}) {
  const banners = useAppSelector(state => state.initBoot.appData.banners);
  const theme = useTheme();
  const {bottom} = useSafeAreaInsets();
  return (
    <ScrollView
      alwaysBounceVertical
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, {paddingBottom: bottom + moderateScaleVertical(20)}]}
      refreshControl={pullToRefresh(theme, home.isRefreshing, home.handleRefresh)}
    >
      {banners?.length ? <BannerCarousel bannerData={banners} onPress={home.bannerPress} /> : null}
      <ServiceModeTabs {...home} />
      <View style={styles.categories}>
        <Categories {...home} />
      </View>
    </ScrollView>
  );
}

const COLUMNS = 3;
/** Enough tiles to fill the screen under the banners. */
const FIRST_TILES = 7;
/**
 * The skeleton cells are computed once at module load, from eight placeholders with the ids 0 to
 * 7, because they don't depend on any data.
 */
const SKELETON_CELLS = mosaic(Array.from({length: 8}, (_, id) => ({id})));

function Categories({data, isLoading, isStale, hasFailed, load, onPressCategory}: HomeModel) {
  // While this is false, only the first 7 tiles are rendered; then slice(0, undefined) keeps the
  // whole list. The mosaic is laid out before slicing, so the first tiles keep their cells when
  // the others join them.
  const isComplete = useIsAfterFirstCommit();
  // Failure is tested first, so a retry button replaces categories that may still be in data from
  // an earlier load.
  if (hasFailed) return <TryAgain onPress={load} />;
  if (isLoading) {
    return (
      <SkeletonPulse>
        <SpanGrid
          data={SKELETON_CELLS}
          columns={COLUMNS}
          renderItem={() => <SkeletonBox height={0} style={styles.skeleton} />}
        />
      </SkeletonPulse>
    );
  }
  // A missing list and an empty one are treated alike. Stale categories aren't hidden: they stay
  // pressable at half opacity.
  if (!data.categories?.length) return <NoDataView />;
  return (
    <View style={isStale && styles.stale}>
      <SpanGrid
        data={mosaic(data.categories).slice(0, isComplete ? undefined : FIRST_TILES)}
        columns={COLUMNS}
        renderItem={({item}, size) => (
          <CategoryBlurTile data={item} text={item.name} size={size} onPress={() => onPressCategory(item)} />
        )}
      />
    </View>
  );
}

/**
 * The horizontal padding is the gutter less 4 scaled points, and the skeleton's own margin adds
 * those 4 back, so its outer edge meets the gutter. Its flex: 1 makes the box, which is given
 * height 0, grow to the cell height set by SpanGrid.
 */
const styles = StyleSheet.create({
  content: {gap: moderateScaleVertical(5)},
  categories: {paddingHorizontal: gutter - moderateScale(4), paddingTop: moderateScaleVertical(4)},
  skeleton: {
    flex: 1,
    width: 'auto',
    marginVertical: moderateScaleVertical(4),
    marginHorizontal: moderateScale(4),
    borderRadius: radius.lg,
  },
  stale: {opacity: 0.5},
});
