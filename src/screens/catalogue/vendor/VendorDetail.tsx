/*
 * Shows a vendor's categories as a grid of image cards under the vendor's title. The hook turns
 * the route's data into the pages, the title and the press handler, and the grid draws them.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {ImageGridCard} from '@/components/cards/ImageGridCard';
import {AnimatedListPlaceholder} from '@/components/lists/AnimatedListPlaceholder';
import {ListScreen} from '@/components/ListScreen';
import type {RouteParams} from '@/routing/params';
import {TileGrid} from '../TileGrid';
import {firstDesignTarget} from './categoryTargets';
import {useVendorCategories} from './useVendorCategories';

export function VendorDetail({route}: StaticScreenProps<RouteParams['VendorDetail']>) {
  // The target function passed here is what sets this design's navigation apart from the other two
  // designs.
  const {pages, title, openCategory} = useVendorCategories(route.params.data, firstDesignTarget);
  return (
    <ListScreen title={title}>
      <TileGrid
        pages={pages}
        empty={<AnimatedListPlaceholder />}
        renderTile={(category, index) => (
          <ImageGridCard
            data={category}
            cardIndex={index}
            withTextBG
            onPress={() => openCategory(category)}
          />
        )}
      />
    </ListScreen>
  );
}
