import {Animated, Image, Text, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {usePressScale} from '@/components/PressScale';
import {Tap} from '@/components/Tap';
import type {Product} from '@/domain/catalogue/product';
import {productView} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  data?: Partial<Product>;
  onPress?: () => void;
  addToCart?: () => void;
  onAddtoWishlist?: () => void;
  /** What the button says on a card without a heart. */
  bottomText?: string;
  cardWidth?: number;
  cardStyle?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  nameTextStyle?: StyleProp<TextStyle>;
};

/** Two of them fill a row. */
const HALF = width * 0.5 - 21.5;

export function ProductGridCard(props: Props) {
  const {
    data = {},
    onPress,
    addToCart,
    onAddtoWishlist,
    bottomText = Strings.BUY_NOW,
    activeOpacity = 1,
  } = props;
  const styles = useStyles();
  const scale = usePressScale();
  const product = productView(data, useAppSelector(selectCurrency));
  const side = props.cardWidth || HALF;
  return (
    <Animated.View style={[styles.card, {width: side}, props.cardStyle, scale.style]}>
      <Tap onPress={onPress} dim={activeOpacity} {...scale.handlers}>
        <Picture of={product.picture} width={side} height={side} style={styles.picture} />
        <Text numberOfLines={1} style={[styles.name, props.nameTextStyle]}>
          {product.title}
        </Text>
        <Text numberOfLines={1} style={styles.price}>
          {product.price}
        </Text>
      </Tap>
      <View style={styles.bar}>
        <Tap onPress={addToCart} style={styles.action}>
          <Text numberOfLines={1} style={styles.actionText}>
            {product.hasHeart ? Strings.BUY_NOW : bottomText}
          </Text>
        </Tap>
        {product.hasHeart ? <Heart isWished={product.isWished} onPress={onAddtoWishlist} /> : null}
      </View>
    </Animated.View>
  );
}

// By itself, so that the picture is drawn again only when it changes, not for each product that the card comes to show.
function Heart({isWished, onPress}: {isWished: boolean; onPress?: () => void}) {
  const styles = useStyles();
  return (
    <Tap
      accessibilityLabel={Strings.WISHLIST}
      accessibilityState={{selected: isWished}}
      onPress={onPress}
      style={styles.heart}
    >
      <Image source={isWished ? ImageMap.whiteFilledHeart : ImageMap.favWhite} style={styles.heartIcon} />
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  card: {
    borderRadius: t.radius.md,
    backgroundColor: t.surface,
    boxShadow: t.dark ? '0 1px 3px rgba(0, 0, 0, 0.4)' : '0 1px 3px rgba(0, 0, 0, 0.12)',
  },
  picture: {borderRadius: t.radius.md},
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
    paddingHorizontal: moderateScale(6),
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
