import {StyleSheet, View} from 'react-native';
import {ListScreen} from '@/components/ListScreen';
import {Strings} from '@/languages/strings';
import {moderateScale} from '@/theme/sizes';
import {ProductGrid} from '../list/ProductGrid';
import {useWishlist} from './useWishlist';

/** The saved products as a grid. A card's heart removes the product. */
export function Wishlist() {
  const pages = useWishlist();
  return (
    <ListScreen title={Strings.WISHLIST}>
      <ProductGrid pages={pages} header={<View style={styles.spacer} />} emptyText={Strings.NODATAFOUND} />
    </ListScreen>
  );
}

const styles = StyleSheet.create({spacer: {height: moderateScale(10)}});
