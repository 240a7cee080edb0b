import {Image, type ImageSourcePropType, type ImageStyle, type ViewStyle} from 'react-native';
import {Tap} from '@/components/Tap';
import type {Product} from '@/domain/catalogue/product';
import {Strings} from '@/languages/strings';
import {toggleWishlist} from '@/models/catalogue/wishlist';
import {makeStyles} from '@/theme/styles';

type Props = {
  product: Product;
  icon: ImageSourcePropType;
  selectedIcon: ImageSourcePropType;
  style?: ViewStyle;
  iconStyle?: ImageStyle;
};

/** The round heart button over a product's images. */
export function WishlistButton({product, icon, selectedIcon, style, iconStyle}: Props) {
  const styles = useStyles();
  const isInWishlist = Boolean(product.inwishlist);
  return (
    <Tap
      onPress={() => void toggleWishlist(product)}
      accessibilityLabel={Strings.WISHLIST}
      accessibilityState={{selected: isInWishlist}}
      style={[styles.button, style]}
    >
      <Image source={isInWishlist ? selectedIcon : icon} style={[styles.icon, iconStyle]} />
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: t.radius.full,
    backgroundColor: t.surface,
  },
  icon: {tintColor: t.accent},
}));
