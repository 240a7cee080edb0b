/*
 * Turns a raw product and the store's currency into one view object and shows it as a card with a
 * picture, title and price above a coloured action bar. The card puts that object in a context,
 * and the small components for picture, title and price take their fields from it, so they must
 * stay inside the provider. The width worked out in the card goes down as a prop instead, because
 * picture and text are sized from it. Presses go back up through three separate callbacks: open,
 * add to cart and toggle wishlist.
 */
import {createContext, use} from 'react';
import {Animated, Image, Text, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {FittedText} from '@/components/FittedText';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {Product} from '@/domain/catalogue/product';
import {productView, type ProductView} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {usePressScale} from '@/platform/motion';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, productCardWidth, textScale, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useStableCallback} from '@/utils/useStableCallback';

type Props = {
  data?: Partial<Product>;
  onPress?: () => void;
  addToCart?: () => void;
  onAddtoWishlist?: () => void;
  /** Button label for cards without a wishlist button. */
  bottomText?: string;
  cardWidth?: number;
  cardStyle?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  nameTextStyle?: StyleProp<TextStyle>;
};

/**
 * Used twice: as the button's horizontal padding and, doubled, in the width given to its label.
 * Both must use the same value or the label is fitted to the wrong space.
 */
const ACTION_PADDING = moderateScale(6);

/** The leaves read the product from here. When a list recycles a card, only they render, not the views around them. */
const ProductContext = createContext<ProductView | null>(null);
/**
 * The context is null outside the provider, and the `!` only silences the type checker, so a leaf
 * rendered elsewhere throws when it reads a field.
 */
const useProduct = () => use(ProductContext)!;

export function ProductGridCard(props: Props) {
  const {data = {}, bottomText = Strings.BUY_NOW, activeOpacity = 1} = props;
  const styles = useStyles();
  // The style scales the whole card, but the handlers sit on the upper tap area alone, so a press
  // in the bar does not start the scaling from here.
  const scale = usePressScale();
  const product = productView(data, useAppSelector(selectCurrency));
  const {canWishlist, isInWishlist} = product;
  // `||` makes a width of 0 fall back to the default too. `cardStyle` comes after the width in the
  // style list and can override it, but the picture and texts would still be sized from this
  // value.
  const size = props.cardWidth || productCardWidth;
  const open = useStableCallback(props.onPress);
  const addToCart = useStableCallback(props.addToCart);
  const toggleWishlist = useStableCallback(props.onAddtoWishlist);
  return (
    <ProductContext value={product}>
      <Animated.View style={[styles.card, {width: size}, props.cardStyle, scale.style]}>
        <Tap onPress={open} activeOpacity={activeOpacity} {...scale.handlers}>
          <ProductPicture size={size} />
          <Title width={size - moderateScale(16)} style={[styles.name, props.nameTextStyle]} />
          <Text numberOfLines={1} style={styles.price}>
            <Price />
          </Text>
        </Tap>
        <View style={styles.bar}>
          <Tap onPress={addToCart} style={styles.action}>
            <FittedText width={size * 0.7 - 2 * ACTION_PADDING} style={styles.actionText}>
              {canWishlist ? Strings.BUY_NOW : bottomText}
            </FittedText>
          </Tap>
          {canWishlist ? (
            <Tap
              accessibilityLabel={Strings.WISHLIST}
              accessibilityState={{selected: isInWishlist}}
              onPress={toggleWishlist}
              style={styles.heart}
            >
              <Image
                source={isInWishlist ? ImageMap.whiteFilledHeart : ImageMap.favWhite}
                style={styles.heartIcon}
              />
            </Tap>
          ) : null}
        </View>
      </Animated.View>
    </ProductContext>
  );
}

const Title = (props: {width: number; style: StyleProp<TextStyle>}) => (
  <FittedText numberOfLines={TITLE_LINES} {...props}>
    {useProduct().title}
  </FittedText>
);
/**
 * Returns a bare string, which React Native accepts only inside a Text, so the card wraps it in
 * one that also sets the style and the one-line limit.
 */
const Price = () => useProduct().price;

function ProductPicture({size}: {size: number}) {
  const styles = useStyles();
  return (
    <Picture source={useProduct().image} prefix="proxy_url" width={size} height={size} style={styles.image} />
  );
}

/**
 * The 7 to 3 flex split of the bar belongs with the factor 0.7 in the label width: a card 200 wide
 * gives the button about 140, less the padding on both sides. Without the heart the button fills
 * the bar, yet the label keeps the narrower width.
 */
const useStyles = makeStyles(t => ({
  card: {
    borderRadius: t.radius.md,
    backgroundColor: t.surface,
    boxShadow: t.dark ? '0 1px 3px rgba(0, 0, 0, 0.4)' : '0 1px 3px rgba(0, 0, 0, 0.12)',
  },
  image: {borderRadius: t.radius.md},
  name: {
    ...t.type('bold', 14),
    marginTop: moderateScaleVertical(8),
    paddingHorizontal: moderateScale(8),
    lineHeight: textScale(19), // Arabic letters are taller; a fixed line height keeps the cards in a row equal
    textAlign: 'center',
  },
  price: {
    ...t.type('bold', 13),
    marginTop: moderateScaleVertical(2),
    marginBottom: moderateScaleVertical(10),
    lineHeight: textScale(18),
    textAlign: 'center',
  },
  bar: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderBottomStartRadius: t.radius.md,
    borderBottomEndRadius: t.radius.md,
    backgroundColor: t.tint,
  },
  action: {
    flex: 7,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: ACTION_PADDING,
  },
  actionText: t.type('medium', 13, t.accent),
  heart: {
    flex: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderStartWidth: 1,
    borderStartColor: t.surface,
  },
  heartIcon: {tintColor: t.accent},
}));
