import type {StaticScreenProps} from '@react-navigation/native';
import {Text, View} from 'react-native';
import {BackButton} from '@/components/headers/HeaderIcon';
import {SearchInput} from '@/components/inputs/SearchInput';
import {PagedList} from '@/components/lists/PagedList';
import {RoundImage} from '@/components/pictures/RoundImage';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import {Tap} from '@/components/Tap';
import type {SearchResult} from '@/domain/catalogue/product';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {resultName} from '@/routing/searchTarget';
import {gutter, moderateScale, moderateScaleVertical, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {radius} from '@/theme/tokens';
import {SearchSuggestions} from './SearchSuggestions';
import {usePagedSearch} from './usePagedSearch';

const IMAGE_SIZE = 40;

/** The third design's search. While the field is empty, it suggests recent searches and vendors. */
export function SearchProductVendorItem2({route}: StaticScreenProps<RouteParams['SearchProductVendorItem']>) {
  const styles = useStyles();
  const {text, changeText, isBlank, pages, open} = usePagedSearch(route.params?.data);
  return (
    <ScreenWrapper>
      <View style={styles.bar}>
        <BackButton />
        <SearchInput
          autoFocus
          searchValue={text}
          onChangeText={changeText}
          placeholder={Strings.SEARCH_PRODUCT_VENDOR_ITEM}
          showRightIcon={!isBlank}
          rightIconPress={() => changeText('')}
          containerStyle={styles.input}
        />
      </View>
      {isBlank ? (
        <SearchSuggestions onSearch={changeText} />
      ) : (
        <PagedList
          pages={pages}
          skeleton={<ResultsSkeleton />}
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.results}
          renderItem={({item}) => <ResultRow result={item} onPress={open} />}
        />
      )}
    </ScreenWrapper>
  );
}

function ResultRow({result, onPress}: {result: SearchResult; onPress: (result: SearchResult) => void}) {
  const styles = useStyles();
  return (
    <Tap onPress={() => onPress(result)} style={styles.row}>
      {result.image_url ? <RoundImage img={result.image_url} size={IMAGE_SIZE} /> : null}
      <Text numberOfLines={TITLE_LINES} style={styles.name}>
        {resultName(result)}
      </Text>
    </Tap>
  );
}

function ResultsSkeleton() {
  const styles = useStyles();
  const size = moderateScale(IMAGE_SIZE);
  return (
    <SkeletonPulse>
      {Array.from({length: 10}, (_, row) => (
        <View key={row} style={styles.row}>
          <SkeletonBox width={size} height={size} radius={radius.full} />
          <SkeletonBox width={row % 2 ? '35%' : '50%'} height={10} />
        </View>
      ))}
    </SkeletonPulse>
  );
}

const useStyles = makeStyles(t => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: moderateScale(4),
    paddingEnd: gutter,
    paddingVertical: moderateScaleVertical(8),
  },
  input: {flex: 1},
  results: {paddingTop: moderateScaleVertical(4), paddingBottom: moderateScaleVertical(40)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    minHeight: moderateScale(58),
    paddingHorizontal: gutter,
  },
  name: {...t.type('medium', 13), flex: 1},
}));
