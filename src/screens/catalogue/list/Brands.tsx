import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {List} from '@/components/lists/List';
import {ListScreen} from '@/components/ListScreen';
import {CardSkeleton} from '@/components/skeletons/CardSkeleton';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {selectHomeData} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {BrandCard} from './BrandCard';

/** Lists the tenant's brands from the home page response. */
export function Brands() {
  const {bottom} = useSafeAreaInsets();
  const {brands, queryKey} = useAppSelector(selectHomeData);
  return (
    <ListScreen title={Strings.BRANDS}>
      <List
        data={brands}
        contentContainerStyle={{paddingTop: moderateScale(12), paddingBottom: bottom + moderateScale(20)}}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={queryKey ? null : <BrandListPlaceholder />}
        renderItem={({item}) => (
          <BrandCard data={item} onPress={() => openRoute('BrandProducts', {data: item})} />
        )}
      />
    </ListScreen>
  );
}

const BrandListPlaceholder = () => (
  <CardSkeleton
    listSize={8}
    cardWidth={width - moderateScale(32)}
    height={moderateScaleVertical(71)}
    containerStyle={styles.skeleton}
  />
);

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  separator: {height: moderateScaleVertical(10)},
  skeleton: {marginStart: moderateScale(16)},
});
