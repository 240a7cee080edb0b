/*
 * Chooses between a skeleton, a retry button and the loaded page, and lays out the sections of
 * that page. The data and most handlers come from the home model; only the index of the visible
 * category page is kept here. The first commit of the page is kept light, with a single vendor and
 * neither brands nor products, and the rest follows right after it.
 */
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Dots} from '@/components/carousel/Dots';
import {NoDataView} from '@/components/lists/NoDataView';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {TryAgain} from '@/components/lists/TryAgain';
import {categoryPages} from '@/domain/home/categoryPages';
import type {HomeModel} from '@/models/home/useHome';
import {FadeInUp} from '@/platform/motion';
import {useOnTabReselect} from '@/routing/tabReselect';
import {moderateScaleVertical} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {useIsAfterFirstCommit} from '@/utils/useIsAfterFirstCommit';
import {CategoryPages} from './CategoryPages';
import {DashBoardFiveSkeleton} from './DashBoardFiveSkeleton';
import {BrandsSection, ProductSections, VendorsSection} from './HomeSections';
import {MobileBanners} from './MobileBanners';

/** The third design's home body: pages of categories, banners, vendors, brands and products. */
export function DashBoardFive({home}: {home: HomeModel}) {
  // A page stored by the last launch shows at once. Only one that replaces the skeleton fades in.
  const [startedWithSkeleton] = useState(home.isLoading);
  // Loading is tested before failure, so the skeleton wins if both are set. These returns have to
  // stay below the useState call.
  if (home.isLoading) return <DashBoardFiveSkeleton />;
  if (home.hasFailed) return <TryAgain onPress={home.load} />;
  // The choice holds for the whole life of the component, since startedWithSkeleton has no setter.
  // A change of component type here would remount the page and lose its scroll position.
  const Frame = startedWithSkeleton ? FadeInUp : View;
  return (
    <Frame style={styles.frame}>
      <Page home={home} />
    </Frame>
  );
}

/**
 * A component of its own, so that its hooks start when the page mounts. In the parent, the first
 * commit would already have been spent on the skeleton.
 */
function Page({home}: {home: HomeModel}) {
  const theme = useTheme();
  const {bottom} = useSafeAreaInsets();
  const scrollRef = useRef<ScrollView>(null);
  useOnTabReselect(() => scrollRef.current?.scrollTo({y: 0}));
  const isComplete = useIsAfterFirstCommit();
  // The index can outlive its page when a refresh brings fewer of them. With index 3 and 2 pages
  // left, Math.min(3, 1) still lights the last dot.
  const [pageIndex, setPageIndex] = useState(0);

  const {data, onPressCategory} = home;
  const pages = categoryPages(data.categories ?? []);
  // Stale data stays visible at half opacity instead of giving way to a skeleton. The no-data view
  // depends on categories and vendors alone: brands or products don't prevent it.
  return (
    <ScrollView
      ref={scrollRef}
      alwaysBounceVertical
      showsVerticalScrollIndicator={false}
      style={home.isStale && styles.stale}
      contentContainerStyle={[styles.content, {paddingBottom: bottom + moderateScaleVertical(32)}]}
      refreshControl={pullToRefresh(theme, home.isRefreshing, home.handleRefresh)}
    >
      <CategoryPages pages={pages} onPress={onPressCategory} onSnapToPage={setPageIndex} />
      <MobileBanners onPress={home.bannerPress} />
      {pages.length > 1 ? <Dots count={pages.length} active={Math.min(pageIndex, pages.length - 1)} /> : null}
      <VendorsSection
        vendors={data.vendors ?? []}
        limit={isComplete ? undefined : 1}
        onPress={onPressCategory}
      />
      {isComplete ? (
        <>
          <BrandsSection data={data} />
          <ProductSections data={data} />
        </>
      ) : null}
      {pages.length || data.vendors?.length ? null : <NoDataView />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  frame: {flex: 1},
  content: {gap: moderateScaleVertical(14), paddingTop: moderateScaleVertical(16)},
  stale: {opacity: 0.5},
});
