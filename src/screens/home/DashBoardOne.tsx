import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {TryAgain} from '@/components/lists/TryAgain';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import type {HomeModel} from '@/models/home/useHome';
import {useAppSelector} from '@/store/store';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {BannerCarousel} from './BannerCarousel';
import {CategoryBlurTile} from './CategoryBlurTile';
import {mosaic} from './mosaic';
import {ServiceModeTabs} from './ServiceModeTabs';
import {SpanGrid} from './SpanGrid';

/** Banners, ways of service, and the categories as a mosaic of pictures. */
export function DashBoardOne({home}: {home: HomeModel}) {
  const banners = useAppSelector(state => state.initBoot.appData.banners);
  const theme = useTheme();
  const {bottom} = useSafeAreaInsets();
  return (
    <ScrollView
      alwaysBounceVertical
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, {paddingBottom: bottom + moderateScaleVertical(20)}]}
      refreshControl={pullToRefresh(theme, home.isRefreshing, home.refresh)}
    >
      {banners?.length ? <BannerCarousel bannerData={banners} onPress={home.openBanner} /> : null}
      <ServiceModeTabs {...home} />
      <View style={styles.categories}>
        <Categories {...home} />
      </View>
    </ScrollView>
  );
}

const COLUMNS = 3;
const ONE_SCREENFUL = mosaic(Array.from({length: 8}, (_, id) => ({id})));

function Categories({data, isLoading, isChanging, isMissing, load, openCategory}: HomeModel) {
  if (isMissing) return <TryAgain onPress={load} />;
  if (isLoading) {
    return (
      <SkeletonPulse>
        <SpanGrid
          data={ONE_SCREENFUL}
          columns={COLUMNS}
          renderItem={() => <SkeletonBox height={0} style={styles.bone} />}
        />
      </SkeletonPulse>
    );
  }
  return (
    <View style={isChanging && styles.leaving}>
      <SpanGrid
        data={mosaic(data.categories ?? [])}
        columns={COLUMNS}
        renderItem={({item}, size) => (
          <CategoryBlurTile data={item} text={item.name} size={size} onPress={() => openCategory(item)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {gap: moderateScaleVertical(5)},
  categories: {paddingHorizontal: gutter - moderateScale(4), paddingTop: moderateScaleVertical(4)},
  bone: {
    flex: 1,
    width: 'auto',
    marginVertical: moderateScaleVertical(4),
    marginHorizontal: moderateScale(4),
    borderRadius: moderateScale(12),
  },
  leaving: {opacity: 0.5},
});
