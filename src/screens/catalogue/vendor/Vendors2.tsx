/*
 * Lists a category's vendors page by page as row cards, under a header with the title on the left.
 * It shares its data hook with the banner design but brings its own skeleton and row layout.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {VendorRowCard} from '@/components/cards/VendorRowCard';
import {PagedList} from '@/components/lists/PagedList';
import {useListPadding} from '@/components/lists/useListPadding';
import {ProductListSkeleton} from '@/components/skeletons/ProductListSkeleton';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {LeftTitleListScreen} from '../LeftTitleListScreen';
import {useVendorList} from './useVendorList';

export function Vendors2({route}: StaticScreenProps<RouteParams['vendor']>) {
  const category = route.params.data;
  // Unlike the banner design, this one turns `sendsMode` off for its vendor list.
  const {pages, openVendor} = useVendorList(category, {sendsMode: false});
  return (
    <LeftTitleListScreen title={category.name} searchIcon={ImageMap.slider}>
      <PagedList
        pages={pages}
        skeleton={<ProductListSkeleton isLoading isProductList />}
        contentContainerStyle={useListPadding(4)}
        renderItem={({item}) => (
          <VendorRowCard data={item} onPress={() => openVendor(item)} extraStyles={styles.row} />
        )}
      />
    </LeftTitleListScreen>
  );
}

/**
 * The rows carry their own spacing instead of a separator. Vertical margins do not collapse in
 * React Native, so two neighbours stand 16 + 16 = 32 apart before scaling.
 */
const styles = StyleSheet.create({
  row: {marginHorizontal: moderateScale(20), marginVertical: moderateScale(16)},
});
