/*
 * Shows the same brands as a grid of logo tiles, three to a row, with useBrands supplying the data
 * and the press handler.
 */
import {LogoTile} from '@/components/cards/LogoTile';
import {List} from '@/components/lists/List';
import {useListPadding} from '@/components/lists/useListPadding';
import {ListScreen} from '@/components/ListScreen';
import {Strings} from '@/languages/strings';
import {TileCell, TileGridSkeleton} from '../TileGrid';
import {useBrands} from './useBrands';

export function Brands2() {
  const {brands, isLoading, openBrand} = useBrands();
  // The skeleton appears while the first brands load; if none arrive, the screen stays empty under
  // its title.
  return (
    <ListScreen title={Strings.BRANDS}>
      <List
        data={brands}
        numColumns={3}
        contentContainerStyle={useListPadding(10, 12)}
        ListEmptyComponent={isLoading ? <TileGridSkeleton /> : null}
        renderItem={({item}) => (
          <TileCell>
            <LogoTile data={item} onPress={() => openBrand(item)} />
          </TileCell>
        )}
      />
    </ListScreen>
  );
}
