/*
 * Builds the home page around a list whose header holds everything but the expanded vendors. A
 * local switch moves the vendors between two places: collapsed, they are two scrolling lines
 * inside the header; expanded, they are the rows of the list itself. Loading and failure affect
 * only the categories and the vendors, so banners, tabs and greeting stay on screen meanwhile. The
 * footer button flips the switch.
 */
import {useState} from 'react';
import {FlatList, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {VendorRowCard} from '@/components/cards/VendorRowCard';
import {HorizontalList} from '@/components/lists/HorizontalList';
import {NoDataView} from '@/components/lists/NoDataView';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {TryAgain} from '@/components/lists/TryAgain';
import {ProductListSkeleton} from '@/components/skeletons/ProductListSkeleton';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import type {Vendor} from '@/domain/catalogue/vendor';
import {Strings} from '@/languages/strings';
import type {HomeModel} from '@/models/home/useHome';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {gutter, moderateScale, moderateScaleVertical, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {CategoryStripCard, STRIP_CARD_SIZE} from './CategoryStripCard';
import {RoundedBannerCarousel} from './RoundedBannerCarousel';
import {ServiceModeTabs} from './ServiceModeTabs';

/**
 * The second design's home body: banners, service mode tabs, a greeting, a row of categories and the vendors. The page
 * is a list whose rows are the expanded vendors, so that a long list of them is virtualised. It is a `FlatList`, because
 * mounting a `List` would add three commits to the launch.
 */
export function DashBoardFour({home}: {home: HomeModel}) {
  const styles = useStyles();
  const theme = useTheme();
  const {bottom} = useSafeAreaInsets();
  // Taken from the start-up data in the store and not from the home model, so banners don't wait
  // for the home page to load.
  const banners = useAppSelector(state => state.initBoot.appData.banners);
  const [isVendorColumnList, setVendorColumnList] = useState(false);
  const {isStale, onPressCategory} = home;
  // Empty while loading or after a failure, which removes the heading, the vendors and the toggle
  // together. Code below should read this list rather than home.data.vendors.
  const vendors = home.isLoading || home.hasFailed ? [] : (home.data.vendors ?? []);
  // Vendors must appear in one place at a time. With 7 of them, the collapsed page has no rows and
  // a header with 4 columns; the expanded page has 7 rows and only the heading in the header. Rows
  // lie outside the header's dimmed view, so each applies the stale style itself.
  return (
    <FlatList
      alwaysBounceVertical
      showsVerticalScrollIndicator={false}
      windowSize={5}
      data={isVendorColumnList ? vendors : []}
      refreshControl={pullToRefresh(theme, home.isRefreshing, home.handleRefresh)}
      contentContainerStyle={{paddingBottom: bottom + moderateScaleVertical(20)}}
      ListHeaderComponent={
        <View style={styles.sections}>
          <View>
            {banners?.length ? (
              <RoundedBannerCarousel bannerData={banners} onPress={home.bannerPress} />
            ) : null}
            <ServiceModeTabs {...home} />
          </View>
          <Greeting />
          <Categories {...home} />
          {vendors.length ? (
            <View style={isStale && styles.stale}>
              <Text role="heading" style={styles.heading}>
                {Strings.NEAR_VENDOR}
              </Text>
              {isVendorColumnList ? null : <VendorLines vendors={vendors} onPress={onPressCategory} />}
            </View>
          ) : null}
        </View>
      }
      renderItem={({item}) => (
        <VendorRowCard
          data={item}
          onPress={() => onPressCategory(item)}
          extraStyles={[styles.vendor, styles.fullWidth, isStale && styles.stale]}
        />
      )}
      ListFooterComponent={
        vendors.length ? (
          <BorderedButton
            btnText={isVendorColumnList ? Strings.SHOW_LESS : Strings.VIEW_ALL_VENDORS}
            onPress={() => setVendorColumnList(!isVendorColumnList)}
            containerStyle={styles.toggle}
            textStyle={styles.toggleText}
          />
        ) : null
      }
    />
  );
}

function Greeting() {
  const styles = useStyles();
  const user = useAppSelector(selectUser);
  // A user without an auth token counts as a guest and gets no greeting. A missing name is
  // replaced by an empty string, so the word undefined never shows.
  if (!user?.auth_token) return null;
  return (
    <View>
      <Text style={styles.greeting}>{`${Strings.HEY_MSG} ${user.name ?? ''},`}</Text>
      <Text style={styles.greeting}>{Strings.GREETING_MSG}</Text>
    </View>
  );
}

/**
 * Used by both the loading boxes and the real list, so that the cards keep their spacing when the
 * data arrives.
 */
const CARD_GAP = moderateScale(8);

function Categories({data, isLoading, isStale, hasFailed, load, onPressCategory}: HomeModel) {
  const styles = useStyles();
  // Failure is tested before loading, so the retry button wins if both are set.
  if (hasFailed) return <TryAgain onPress={load} />;
  if (isLoading) {
    return (
      <SkeletonPulse>
        <View style={styles.skeletonRow}>
          {[1, 2, 3].map(card => (
            <SkeletonBox key={card} width={STRIP_CARD_SIZE} height={STRIP_CARD_SIZE} radius={radius.xl} />
          ))}
        </View>
        <ProductListSkeleton isLoading isProductList />
      </SkeletonPulse>
    );
  }
  // Without categories this section stays empty as long as there are vendors, since the page shows
  // those itself. The no-data view is left for when both are missing.
  if (!data.categories?.length) return data.vendors?.length ? null : <NoDataView />;
  return (
    <HorizontalList
      data={data.categories}
      keyExtractor={({id}) => id}
      gap={CARD_GAP}
      style={isStale && styles.stale}
      renderItem={category => <CategoryStripCard data={category} onPress={() => onPressCategory(category)} />}
    />
  );
}

/** Two lines of vendors that scroll together. The first line holds the first half of the list. */
function VendorLines({vendors, onPress}: {vendors: readonly Vendor[]; onPress: (vendor: Vendor) => void}) {
  const styles = useStyles();
  // Rounded up, so an odd vendor goes to the first line. With 5 vendors half is 3, and the columns
  // pair indexes 0 and 3, 1 and 4, and 2 with nothing.
  const half = Math.ceil(vendors.length / 2);
  // Accepts undefined because the last column may have no second vendor: index 5 of 5 gives
  // undefined, which React renders as nothing.
  const renderVendor = (vendor: Vendor | undefined) =>
    vendor && <VendorRowCard data={vendor} onPress={() => onPress(vendor)} extraStyles={styles.vendor} />;
  // The list runs over the first half only, and each column looks up its partner half places
  // further on. A column is 0.8 of the width, so the two rendered at first already more than fill
  // the screen.
  return (
    <HorizontalList
      data={vendors.slice(0, half)}
      keyExtractor={({id}) => id}
      gap={moderateScale(20)}
      initialNumToRender={2}
      renderItem={(vendor, column) => (
        <View style={styles.column}>
          {renderVendor(vendor)}
          {renderVendor(vendors[half + column])}
        </View>
      )}
    />
  );
}

/**
 * An expanded row lists fullWidth after vendor, so the gutter replaces the side margin of 0; the
 * other order would push the cards to the screen's edges. In the two lines that 0 stays, because
 * the column sets the width there.
 */
const useStyles = makeStyles(t => ({
  sections: {gap: moderateScaleVertical(20)},
  greeting: {...t.type('bold', 17), marginHorizontal: gutter, lineHeight: textScale(23)},
  heading: {...t.type('bold', 16), marginHorizontal: gutter, marginVertical: moderateScaleVertical(4)},
  skeletonRow: {flexDirection: 'row', gap: CARD_GAP, paddingStart: gutter, overflow: 'hidden'},
  column: {width: 0.8 * width},
  vendor: {marginHorizontal: 0, marginVertical: moderateScale(10)},
  fullWidth: {marginHorizontal: gutter},
  toggle: {marginHorizontal: gutter, marginTop: moderateScaleVertical(12)},
  toggleText: t.type('medium', 14, t.accent),
  stale: {opacity: 0.5},
}));
