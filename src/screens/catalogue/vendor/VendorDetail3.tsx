/*
 * Shows a vendor's categories as a grid of logo tiles, with data, title and press handling all
 * coming from the shared hook.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {LogoTile} from '@/components/cards/LogoTile';
import {ListScreen} from '@/components/ListScreen';
import type {RouteParams} from '@/routing/params';
import {TileGrid} from '../TileGrid';
import {thirdDesignTarget} from './categoryTargets';
import {useVendorCategories} from './useVendorCategories';

export function VendorDetail3({route}: StaticScreenProps<RouteParams['VendorDetail']>) {
  // The third design's target function decides where a pressed category leads; the rest of the
  // hook's work is the same.
  const {pages, title, openCategory} = useVendorCategories(route.params.data, thirdDesignTarget);
  return (
    <ListScreen title={title}>
      <TileGrid
        pages={pages}
        renderTile={category => <LogoTile data={category} onPress={() => openCategory(category)} />}
      />
    </ListScreen>
  );
}
