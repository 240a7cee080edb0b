import type {StaticScreenProps} from '@react-navigation/native';
import {Image, Text, View} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {SearchInput} from '@/components/inputs/SearchInput';
import {List} from '@/components/lists/List';
import {TryAgain} from '@/components/lists/TryAgain';
import {Animation} from '@/components/loaders/Animation';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import type {SearchResult} from '@/domain/catalogue/product';
import {Strings} from '@/languages/strings';
import {openTarget} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {resultName, searchTarget} from '@/routing/searchTarget';
import {LoaderAnimations} from '@/theme/animations';
import {useCommonStyles} from '@/theme/common';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useSearch} from './useSearch';

/** Searches categories, brands, vendors and products, globally or within the list it was opened from. */
export function SearchProductVendorItem({route}: StaticScreenProps<RouteParams['SearchProductVendorItem']>) {
  const {text, search, results, hasFailed} = useSearch(route.params?.data);
  const styles = useStyles();
  const common = useCommonStyles();
  return (
    <ScreenWrapper>
      <HeaderBar centerTitle={Strings.SEARCH} />
      <View style={common.headerTopLine} />
      <SearchInput
        autoFocus
        searchValue={text}
        onChangeText={search}
        placeholder={Strings.SEARCH_PRODUCT_VENDOR_ITEM}
        showRightIcon={text !== ''}
        rightIconPress={() => search('')}
        containerStyle={styles.input}
      />
      {results?.length ? (
        <List
          data={results}
          renderItem={({item}) => <ResultRow result={item} />}
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.results}
        />
      ) : hasFailed ? (
        <TryAgain onPress={() => search(text)} />
      ) : (
        <View style={styles.placeholder}>
          <Animation source={LoaderAnimations.searchLoader} loop style={styles.animation} />
          {/* The animation keeps looping, so without this message the search would look unfinished. */}
          {results ? <Text style={styles.noResults}>{Strings.NO_DATA_FOUND}</Text> : null}
        </View>
      )}
    </ScreenWrapper>
  );
}

function ResultRow({result}: {result: SearchResult}) {
  const styles = useStyles();
  return (
    <Tap onPress={() => openTarget(searchTarget(result))} style={styles.row}>
      <Text numberOfLines={2} style={styles.name}>
        {resultName(result)}
      </Text>
      <Image source={ImageMap.sideUpwordArrow} style={[styles.arrow, mirrored]} />
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  input: {marginHorizontal: moderateScale(20), marginVertical: moderateScaleVertical(14)},
  results: {paddingHorizontal: moderateScale(20), paddingBottom: moderateScaleVertical(20)},
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), minHeight: 48},
  name: {...t.type('medium', 14), flex: 1},
  arrow: {tintColor: t.textMuted},
  placeholder: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  animation: {width: moderateScale(200), height: moderateScale(200)},
  noResults: {
    ...t.type('regular', 14, t.textSecondary),
    paddingHorizontal: moderateScale(20),
    textAlign: 'center',
  },
}));
