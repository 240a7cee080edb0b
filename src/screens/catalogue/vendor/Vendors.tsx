/*
 * Lists the vendors of the category given in the route, page by page, as full-width banners. The
 * hook loads the pages and opens a pressed vendor, while the list chooses between skeleton, empty
 * state and rows.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {AnimatedListPlaceholder} from '@/components/lists/AnimatedListPlaceholder';
import {PagedList} from '@/components/lists/PagedList';
import {useListPadding} from '@/components/lists/useListPadding';
import {ListScreen} from '@/components/ListScreen';
import type {RouteParams} from '@/routing/params';
import {moderateScale} from '@/theme/sizes';
import {useVendorList} from './useVendorList';
import {VendorBannerCard, VendorBannerSkeleton} from './VendorBannerCard';

export function Vendors({route}: StaticScreenProps<RouteParams['vendor']>) {
  const category = route.params.data;
  const {pages, openVendor} = useVendorList(category);
  return (
    <ListScreen title={category.name}>
      <PagedList
        pages={pages}
        skeleton={<VendorBannerSkeleton />}
        empty={<AnimatedListPlaceholder />}
        contentContainerStyle={useListPadding(16)}
        ItemSeparatorComponent={Separator}
        renderItem={({item}) => <VendorBannerCard data={item} onPress={() => openVendor(item)} />}
      />
    </ListScreen>
  );
}

/**
 * Defined outside the component so that it stays the same type between renders. An inline function
 * would make React mount every separator anew.
 */
const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({separator: {height: moderateScale(10)}});
