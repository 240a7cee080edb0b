/*
 * Lists the brands of a category in a paged grid of three columns. The category's id from the
 * route feeds useCategoryRows, whose pages go unchanged to the PagedList, and a press opens
 * BrandProducts with the brand that was pressed.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {LogoTile} from '@/components/cards/LogoTile';
import {PagedList} from '@/components/lists/PagedList';
import {useListPadding} from '@/components/lists/useListPadding';
import {ListScreen} from '@/components/ListScreen';
import {GridSkeleton} from '@/components/skeletons/GridSkeleton';
import type {Brand} from '@/domain/catalogue/product';
import {Strings} from '@/languages/strings';
import {useCategoryRows} from '@/models/catalogue/useCategoryRows';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';

/** The brands of one home category. */
export function CategoryBrands({route}: StaticScreenProps<RouteParams['categoryBrands']>) {
  // The Brand type argument is only a promise to the compiler. The caller has to open this route
  // with a category whose rows are brands.
  const pages = useCategoryRows<Brand>(route.params.data.id, {groups: ['language', 'place']});
  // useListPadding is a hook although it is called inside the JSX. It runs on each render here,
  // and must not move into renderItem or behind a condition.
  return (
    <ListScreen title={Strings.BRANDS}>
      <PagedList
        pages={pages}
        numColumns={3}
        skeleton={<GridSkeleton isRow listSize={5} height={moderateScale(80)} />}
        contentContainerStyle={useListPadding(14, 4)}
        renderItem={({item}) => (
          <View style={styles.cell}>
            <LogoTile data={item} onPress={() => openRoute('BrandProducts', {data: item})} />
          </View>
        )}
      />
    </ListScreen>
  );
}

const styles = StyleSheet.create({cell: {alignItems: 'center', paddingBottom: moderateScaleVertical(16)}});
