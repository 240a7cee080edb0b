import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {AnimatedListPlaceholder} from '@/components/lists/AnimatedListPlaceholder';
import {PagedList} from '@/components/lists/PagedList';
import {ListScreen} from '@/components/ListScreen';
import type {VendorListParams} from '@/domain/catalogue/routeData';
import type {Vendor} from '@/domain/catalogue/vendor';
import {vendorTarget} from '@/routing/homeTargets';
import {useCategoryRows} from '@/models/catalogue/useCategoryRows';
import {openTarget} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {moderateScale} from '@/theme/sizes';
import {VendorBannerCard, VendorBannerSkeleton} from './VendorBannerCard';

/** An open screen may be sent to another category. */
export function Vendors({route}: StaticScreenProps<RouteParams['vendor']>) {
  const {data} = route.params;
  return <VendorsOf key={data.id} category={data} />;
}

function VendorsOf({category}: {category: VendorListParams}) {
  const {bottom} = useSafeAreaInsets();
  const pages = useCategoryRows<Vendor>(category.id);
  return (
    <ListScreen title={category.name}>
      <PagedList
        pages={pages}
        skeleton={<VendorBannerSkeleton />}
        empty={<AnimatedListPlaceholder />}
        contentContainerStyle={{paddingTop: moderateScale(16), paddingBottom: bottom + moderateScale(20)}}
        ItemSeparatorComponent={Gap}
        renderItem={({item}) => (
          <VendorBannerCard data={item} onPress={() => openTarget(vendorTarget(item, category))} />
        )}
      />
    </ListScreen>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({gap: {height: moderateScale(10)}});
