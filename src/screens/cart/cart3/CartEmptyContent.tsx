/*
 * Fills the cart screen when there are no lines: a message, then wishlist products if there are
 * some, then a rail of vendors from the home data in the store. During an update a skeleton takes
 * its place. Pulling to refresh reloads the cart and the wishlist, but not the vendors.
 */
import {Image, Text, View} from 'react-native';
import {ProductRowCard} from '@/components/cards/ProductRowCard';
import {DividerLine} from '@/components/DividerLine';
import {Strings} from '@/languages/strings';
import type {CartModel} from '@/models/cart/useCart';
import {openRoute} from '@/routing/navigate';
import {selectHomeData} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CartScroll} from '../CartFrame';
import {CartSkeleton} from '../CartSkeleton';
import {Section, VendorRail} from './Rails';
import {useWishlistPreview} from './useWishlistPreview';

/** The empty cart, with the wishlist and the home page's vendors as suggestions. */
export function CartEmptyContent({model}: {model: CartModel}) {
  const {card} = useCardStyles();
  const styles = useStyles();
  const vendors = useAppSelector(state => selectHomeData(state).vendors);
  // Called before the early return below, because hooks must run in the same order on each render.
  const wishlist = useWishlistPreview();

  async function refresh() {
    // Both requests start together, so the wait is that of the slower one. If either fails, the
    // combined promise rejects at once.
    await Promise.all([model.refresh(), wishlist.reload()]);
  }

  if (model.isUpdating) return <CartSkeleton />; // the cart may turn out to have lines
  // CartScroll gets a small object instead of the model, so that a pull runs the combined refresh
  // above. Its isRefreshing is the cart's alone and says nothing about the wishlist.
  return (
    <CartScroll model={{isRefreshing: model.isRefreshing, refresh}}>
      <View style={styles.message}>
        <Image source={ImageMap.icEmptyCartD} style={styles.picture} />
        <Text style={styles.text}>{Strings.YOUR_CART_EMPTY_ADD_ITEMS}</Text>
      </View>
      <DividerLine />
      {wishlist.products.length ? (
        <Section title={Strings.SHOP_FROM_WISHLIST}>
          <View style={[card, styles.wishlist]}>
            {wishlist.products.map(product => (
              <ProductRowCard
                key={product.id}
                data={product}
                onPress={() => openRoute('productDetail', {data: product})}
              />
            ))}
          </View>
        </Section>
      ) : null}
      <VendorRail title={Strings.RECOMMENDED_VENDORS} vendors={vendors} />
    </CartScroll>
  );
}

const useStyles = makeStyles(t => ({
  message: {alignItems: 'center', gap: moderateScaleVertical(20), paddingVertical: moderateScaleVertical(12)},
  picture: {width: moderateScale(120), height: moderateScale(120), resizeMode: 'contain'},
  text: {...t.type('medium', 13, t.textSecondary), textAlign: 'center'},
  wishlist: {padding: moderateScale(8), paddingBottom: moderateScale(2)},
}));
