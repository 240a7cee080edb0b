/*
 * Lays out the taxi home as one scrolling column and passes the home model down to its sections.
 * The sections keep hardly any state of their own: presses call the model's handlers, and the
 * model's flags open the time picker and the address sheet. Pulling down reloads through the model
 * as well.
 */
import {Image, ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useBookingStyles} from '@/components/booking/styles';
import {UnfinishedBooking} from '@/components/booking/UnfinishedBooking';
import {CategoryIconCard} from '@/components/cards/CategoryIconCard';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {TryAgain} from '@/components/lists/TryAgain';
import {Picture} from '@/components/pictures/Picture';
import {AddressModal3} from '@/components/places/AddressModal3';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {Tap} from '@/components/Tap';
import {mediaImage} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {useIsAfterFirstCommit} from '@/utils/useIsAfterFirstCommit';
import {AroundYou} from './AroundYou';
import {SavedPlaces} from './SavedPlaces';
import {SchedulePicker} from './SchedulePicker';
import type {TaxiHomeModel} from './useTaxiHome';

/** The taxi home's body: a banner, the categories, the way into a booking, saved places and a map. */
export function TaxiHomeDashbord({home}: {home: TaxiHomeModel}) {
  const styles = useStyles();
  const theme = useTheme();
  // The screen extends under the tab bar, so the content ends with this inset plus a gutter to
  // keep the map clear of it.
  const {bottom} = useSafeAreaInsets();
  // The first banner is used and the rest are ignored. With no banner the picture is left out;
  // otherwise its height follows the width, 180 for a width of 400.
  const banner = useAppSelector(state => state.initBoot.appData.mobile_banners?.[0]);
  // SavedPlaces takes its rows from this same address book, so the modal's save and the list work
  // on one set of addresses.
  const {addressBook} = home;
  // The two sheets start closed, so mounting them can wait until the first commit; that keeps the
  // first render smaller.
  const isComplete = useIsAfterFirstCommit();
  return (
    <ScrollView
      alwaysBounceVertical
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, {paddingBottom: bottom + gutter}]}
      refreshControl={pullToRefresh(theme, home.isRefreshing, home.handleRefresh)}
    >
      {banner ? <Picture source={mediaImage(banner)} width={width} height={0.45 * width} /> : null}
      <UnfinishedBooking kind="ride" style={styles.notice} />
      <Categories {...home} />
      <WhereToBar onPress={home.whereTo} onSchedule={home.schedule.open} />
      <SavedPlaces {...home} />
      <AroundYou centre={home.centre} onWhereTo={home.whereTo} />
      {isComplete ? (
        <>
          <SchedulePicker {...home.schedule} />
          <AddressModal3
            isVisible={addressBook.isOpen}
            onClose={addressBook.close}
            passLocation={addressBook.save}
          />
        </>
      ) : null}
    </ScrollView>
  );
}

/**
 * The order of the cases matters. A failure takes the strip's place just when there are no
 * categories to show, so a failed refresh keeps the ones already loaded. Loading comes next, and
 * the strip is what remains.
 */
function Categories({data, isLoading, hasFailed, load, onPressCategory}: TaxiHomeModel) {
  const styles = useStyles();
  if (hasFailed && !data.categories?.length) return <TryAgain onPress={load} />;
  if (isLoading) {
    // The placeholders use the same strip and tile styles as the real categories, so the row keeps
    // its spacing when the data arrives.
    return (
      <SkeletonPulse style={styles.strip}>
        {[0, 1, 2, 3].map(i => (
          <View key={i} style={styles.tile}>
            <SkeletonBox width={moderateScale(60)} height={moderateScale(60)} radius={999} />
            <SkeletonBox width={48} height={10} />
          </View>
        ))}
      </SkeletonPulse>
    );
  }
  // Absent categories give an empty strip and no error.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {data.categories?.map(category => (
        <View key={category.id} style={styles.tile}>
          <CategoryIconCard data={category} onPress={() => onPressCategory(category)} />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Two separate targets share one bar: the wide text starts a booking right away, the chip opens
 * the time picker. hitSlop extends the chip's touch area by 8 on each side, as it is lower than
 * the bar.
 */
function WhereToBar({onPress, onSchedule}: {onPress: () => void; onSchedule: () => void}) {
  const styles = useStyles();
  const {text, chevron} = useBookingStyles();
  return (
    <View style={styles.bar}>
      <Tap onPress={onPress} style={styles.whereTo}>
        <Text style={styles.whereToText}>{Strings.WHERETO}</Text>
      </Tap>
      <Tap onPress={onSchedule} hitSlop={8} style={styles.chip}>
        <Image source={ImageMap.clock} style={styles.clock} />
        <Text style={text}>{Strings.NOW}</Text>
        <Image source={ImageMap.goRight} style={[chevron, styles.down]} />
      </Tap>
    </View>
  );
}

/**
 * Categories and their placeholders share tile, so a new width applies to both. down turns the
 * right-pointing chevron a quarter clockwise, which makes it point down.
 */
const useStyles = makeStyles(t => ({
  content: {gap: gutter},
  notice: {marginHorizontal: gutter},
  strip: {flexDirection: 'row', paddingHorizontal: gutter / 2},
  tile: {width: moderateScale(78), alignItems: 'center', gap: 8},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: gutter,
    paddingEnd: moderateScale(10),
    borderRadius: t.radius.xl,
    backgroundColor: t.surfaceVariant,
  },
  whereTo: {flex: 1, minHeight: 58, justifyContent: 'center', paddingHorizontal: gutter},
  whereToText: t.type('bold', 16),
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 38,
    paddingHorizontal: 12,
    borderRadius: t.radius.full,
    backgroundColor: t.surface,
  },
  clock: {width: 16, height: 16, tintColor: t.text},
  down: {transform: [{rotate: '90deg'}]},
}));
