import type {StaticScreenProps} from '@react-navigation/native';
import {Image, Text, View} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {SearchInput} from '@/components/inputs/SearchInput';
import {List} from '@/components/lists/List';
import {Animation} from '@/components/loaders/Animation';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import type {SearchResult} from '@/domain/catalogue/product';
import {searchTarget} from '@/routing/searchTarget';
import {Strings} from '@/languages/strings';
import {openTarget} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {LoaderAnimations} from '@/theme/animations';
import {useCommonStyles} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {mirrored} from '@/theme/direction';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useSearch} from './useSearch';

/** Finds categories, brands, vendors and products, everywhere or in the list it was opened from. */
export function SearchProductVendorItem({route}: StaticScreenProps<RouteParams['SearchProductVendorItem']>) {
  const {text, search, hits, nothingFits} = useSearch(route.params?.data);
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
        containerStyle={styles.field}
      />
      {hits.length ? (
        <List data={hits} renderItem={({item}) => <Hit hit={item} />} contentContainerStyle={styles.hits} />
      ) : (
        <View style={styles.middle}>
          <Animation source={LoaderAnimations.searchLoader} loop style={styles.animation} />
          {/* The glass goes on moving: without a word it would seem to search still. */}
          {nothingFits ? <Text style={styles.nothing}>{Strings.NODATAFOUND}</Text> : null}
        </View>
      )}
    </ScreenWrapper>
  );
}

function Hit({hit}: {hit: SearchResult}) {
  const styles = useStyles();
  return (
    <Tap onPress={() => openTarget(searchTarget(hit))} style={styles.hit}>
      <Text numberOfLines={2} style={styles.name}>
        {hit.dataname || hit.title}
      </Text>
      <Image source={ImageMap.sideUpwordArrow} style={[styles.arrow, mirrored]} />
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  field: {marginHorizontal: moderateScale(20), marginVertical: moderateScaleVertical(14)},
  hits: {paddingHorizontal: moderateScale(20), paddingBottom: moderateScaleVertical(20)},
  hit: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), minHeight: 48},
  name: {...t.type('medium', 14), flex: 1},
  arrow: {tintColor: t.textFaint},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  animation: {width: moderateScale(200), height: moderateScale(200)},
  nothing: t.type('regular', 14, t.textSoft),
}));
