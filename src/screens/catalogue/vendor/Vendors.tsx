import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {AnimatedListPlaceholder} from '@/components/lists/AnimatedListPlaceholder';
import {PagedList} from '@/components/lists/PagedList';
import {ListScreen} from '@/components/ListScreen';
import type {VendorListParams} from '@/domain/catalogue/routeData';
import type {Vendor} from '@/domain/catalogue/vendor';
import {useCategoryRows} from '@/models/catalogue/useCategoryRows';
import {vendorTarget} from '@/routing/homeTargets';
import {openTarget} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {moderateScale} from '@/theme/sizes';
import {VendorBannerCard, VendorBannerSkeleton} from './VendorBannerCard';

/** The route's category can change while the screen is open; the key then resets the list. */
export function Vendors({route}: StaticScreenProps<RouteParams['vendor']>) {
  const {data} = route.params;
  return <VendorList key={data.id} category={data} />;
}

function VendorList({category}: {category: VendorListParams}) {
  const {bottom} = useSafeAreaInsets();
  const pages = useCategoryRows<Vendor>(category.id);
  return (
    <ListScreen title={category.name}>
      <PagedList
        pages={pages}
        skeleton={<VendorBannerSkeleton />}
        empty={<AnimatedListPlaceholder />}
        contentContainerStyle={{paddingTop: moderateScale(16), paddingBottom: bottom + moderateScale(20)}}
        ItemSeparatorComponent={Separator}
        renderItem={({item}) => (
          <VendorBannerCard data={item} onPress={() => openTarget(vendorTarget(item, category))} />
        )}
      />
    </ListScreen>
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({separator: {height: moderateScale(10)}});
