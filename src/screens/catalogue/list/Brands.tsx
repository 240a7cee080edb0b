/*
 * Lists the brands as full-width cards, with data, loading state and navigation all coming from
 * useBrands.
 */
import {StyleSheet, View} from 'react-native';
import {List} from '@/components/lists/List';
import {useListPadding} from '@/components/lists/useListPadding';
import {ListScreen} from '@/components/ListScreen';
import {CardSkeleton} from '@/components/skeletons/CardSkeleton';
import {Strings} from '@/languages/strings';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {BrandCard} from './BrandCard';
import {useBrands} from './useBrands';

export function Brands() {
  const {brands, isLoading, openBrand} = useBrands();
  // The placeholder needs an empty list that is still loading. A list that finishes empty shows
  // nothing.
  return (
    <ListScreen title={Strings.BRANDS}>
      <List
        data={brands}
        contentContainerStyle={useListPadding(12)}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={isLoading ? <BrandListPlaceholder /> : null}
        renderItem={({item}) => <BrandCard data={item} onPress={() => openBrand(item)} />}
      />
    </ListScreen>
  );
}

/**
 * The width leaves out 32 and the start margin is 16, so the placeholders line up with the side
 * margins of BrandCard.
 */
const BrandListPlaceholder = () => (
  <CardSkeleton
    listSize={8}
    cardWidth={width - moderateScale(32)}
    height={moderateScaleVertical(71)}
    containerStyle={styles.skeleton}
  />
);

/**
 * Defined outside Brands to keep its identity: an inline component would be remounted on every
 * render.
 */
const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  separator: {height: moderateScaleVertical(10)},
  skeleton: {marginStart: moderateScale(16)},
});
