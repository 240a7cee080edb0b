/*
 * Lists the vendors handed over in the route parameters, below a header with the current location
 * and a search shortcut. The location comes from the store and can change while the screen is
 * open, but the vendors stay as they were when the route was opened. Pressing a card turns the
 * vendor into a target and opens that.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {VendorGridCard} from '@/components/cards/VendorGridCard';
import {LocationHeaderBar} from '@/components/headers/LocationHeaderBar';
import {SearchShortcutBar} from '@/components/inputs/SearchShortcutBar';
import {List} from '@/components/lists/List';
import {NoDataView} from '@/components/lists/NoDataView';
import {useListPadding} from '@/components/lists/useListPadding';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {vendorTarget} from '@/routing/homeTargets';
import {openTarget} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {selectLocation} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {gutter, moderateScaleVertical} from '@/theme/sizes';

/** All the vendors of the home page. They come as a route parameter, so there is no request. */
export function ViewAllData({route}: StaticScreenProps<RouteParams['viewAllData']>) {
  // A missing list and an empty one both lead to the no-data view, with the header and the search
  // bar still in place.
  const vendors = route.params.data;
  const location = useAppSelector(selectLocation);
  // The wrapper lets content extend under the tab bar, so the list takes its padding from this
  // hook.
  const listPadding = useListPadding(0);
  return (
    <ScreenWrapper extendsUnderTabBar>
      <LocationHeaderBar location={location} />
      <SearchShortcutBar containerStyle={styles.search} />
      {vendors?.length ? (
        <List
          data={vendors}
          keyExtractor={vendor => String(vendor.id)}
          contentContainerStyle={listPadding}
          renderItem={({item}) => (
            <VendorGridCard
              data={item}
              onPress={() => openTarget(vendorTarget(item))}
              extraStyles={styles.card}
            />
          )}
        />
      ) : (
        <NoDataView />
      )}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  search: {marginHorizontal: gutter, marginBottom: moderateScaleVertical(8)},
  card: {marginHorizontal: gutter, marginVertical: moderateScaleVertical(8)},
});
