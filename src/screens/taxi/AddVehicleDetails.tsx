import type {StaticScreenProps} from '@react-navigation/native';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {ProductListParams} from '@/domain/catalogue/routeData';
import {loadProducts} from '@/models/catalogue/productSource';
import {useRequest} from '@/models/requests/useRequest';
import type {RouteParams} from '@/routing/params';
import {useTheme} from '@/theme/theme';
import {useOnFocus} from '@/utils/focus/useOnFocus';

/** Unlike the other product lists, this one shows only one category of a vendor. The vendor's id is sent as its slug. */
const withinCategory = (list: ProductListParams): ProductListParams =>
  list.category_slug && !list.vendorData
    ? {...list, vendorData: {slug: String(list.id)}, categoryInfo: {slug: list.category_slug}}
    : list;

/** A product category opened from the taxi home. It loads the first page of products, but has no list to show them in. */
export function AddVehicleDetails({route}: StaticScreenProps<RouteParams['addVehicleDetails']>) {
  const {groupedBackground} = useTheme();
  const category = route.params.data;
  const name = category.name || category.translation?.[0]?.name || '';
  const {reload} = useRequest(() => loadProducts(withinCategory({...category, name}), undefined, 1), {
    manual: true,
  });
  useOnFocus(() => void reload());
  return (
    <ScreenWrapper bgColor={groupedBackground} statusBarColor={groupedBackground}>
      <HeaderBar centerTitle={name} />
      <DividerLine />
    </ScreenWrapper>
  );
}
