import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {VendorGridCard} from '@/components/cards/VendorGridCard';
import {LocationHeaderBar} from '@/components/headers/LocationHeaderBar';
import {SearchShortcutBar} from '@/components/inputs/SearchShortcutBar';
import {PagedList} from '@/components/lists/PagedList';
import {useListPadding} from '@/components/lists/useListPadding';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {pushRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {selectLocation} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale} from '@/theme/sizes';
import {useVendorList} from './useVendorList';
import {VendorBannerSkeleton} from './VendorBannerCard';

export function Vendors3({route}: StaticScreenProps<RouteParams['vendor']>) {
  const {pages, openVendor} = useVendorList(route.params.data, {groups: ['place']});
  return (
    <ScreenWrapper extendsUnderTabBar>
      <LocationHeaderBar location={useAppSelector(selectLocation)} />
      <SearchShortcutBar
        onPress={() => pushRoute('SearchProductVendorItem')}
        containerStyle={styles.search}
      />
      <PagedList
        pages={pages}
        skeleton={<VendorBannerSkeleton />}
        contentContainerStyle={useListPadding(2)}
        renderItem={({item}) => (
          <VendorGridCard data={item} onPress={() => openVendor(item)} extraStyles={styles.card} />
        )}
      />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  search: {marginBottom: moderateScale(6)},
  card: {marginHorizontal: moderateScale(15)},
});
