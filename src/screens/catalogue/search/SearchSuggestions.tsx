import {Image, ScrollView, Text, View} from 'react-native';
import {Actions} from '@/actions/actions';
import {VendorGridCard} from '@/components/cards/VendorGridCard';
import {HorizontalList} from '@/components/lists/HorizontalList';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {openTarget} from '@/routing/navigate';
import {recommendedVendorTarget, resultName} from '@/routing/searchTarget';
import {selectHomeData} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {onSearch: (text: string) => void};

/** What the search screen offers before the user types. */
export function SearchSuggestions({onSearch}: Props) {
  const styles = useStyles();
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.page}
    >
      <RecentSearches onSearch={onSearch} />
      <RecommendedVendors />
    </ScrollView>
  );
}

function RecentSearches({onSearch}: Props) {
  const styles = useStyles();
  const recent = useAppSelector(state => state.initBoot.searchText);
  if (!recent.length) return null;
  return (
    <View>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {Strings.RECENTLY_SEARCH}
        </Text>
        <Tap onPress={() => Actions.deleteSearchResults()} hitSlop={14}>
          <Text style={styles.clear}>{Strings.CLEAR}</Text>
        </Tap>
      </View>
      <View style={styles.chips}>
        {recent.map(result => (
          <Tap key={result.id} onPress={() => onSearch(resultName(result))} style={styles.chip}>
            <Image source={ImageMap.recently_search} style={styles.chipIcon} resizeMode="contain" />
            <Text numberOfLines={1} style={styles.chipText}>
              {resultName(result)}
            </Text>
          </Tap>
        ))}
      </View>
    </View>
  );
}

function RecommendedVendors() {
  const styles = useStyles();
  const vendors = useAppSelector(state => selectHomeData(state).vendors);
  if (!vendors?.length) return null;
  return (
    <View>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {Strings.RECOMMENDED_FOR_YOU}
        </Text>
      </View>
      <HorizontalList
        data={vendors}
        keyExtractor={vendor => vendor.id}
        renderItem={vendor => (
          <VendorGridCard
            data={vendor}
            onPress={() => openTarget(recommendedVendorTarget(vendor))}
            extraStyles={styles.vendor}
            fastImageStyle={styles.vendorImage}
          />
        )}
      />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  page: {gap: moderateScaleVertical(24), paddingVertical: moderateScaleVertical(14)},
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    marginBottom: moderateScaleVertical(12),
    paddingHorizontal: gutter,
  },
  title: {...t.type('bold', 15), flex: 1},
  clear: t.type('medium', 12, t.accent),
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(8), paddingHorizontal: gutter},
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    minHeight: 38,
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderRadius: t.radius.full,
    borderColor: t.border,
  },
  chipIcon: {width: 16, height: 16, tintColor: t.textMuted},
  chipText: {...t.type('regular', 12, t.textSecondary), flexShrink: 1},
  vendor: {width: width * 0.62, marginHorizontal: 0},
  vendorImage: {height: moderateScaleVertical(110)},
}));
