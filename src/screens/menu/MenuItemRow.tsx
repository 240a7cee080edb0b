/*
 * Draws one product of a menu as a card that opens the product page, with a cart control laid over
 * its end. The row works out which parts exist and where they go, and small leaf components read
 * the product from a context and fill in the content. `Action` follows the cart's observables and
 * shows a stepper, a sold-out label or an add button. Its presses go to the cart controller, and
 * the quantity it shows comes from `cart.lines`, not from local state.
 */
import {createContext, use} from 'react';
import {ActivityIndicator, Pressable, Text, View, type ImageStyle, type StyleProp} from 'react-native';
import {Stepper} from '@/components/buttons/Stepper';
import {FittedText} from '@/components/FittedText';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {Product} from '@/domain/catalogue/product';
import {mediaImage, productTitle} from '@/domain/catalogue/productView';
import {rowQuantity} from '@/domain/menu/inlineLines';
import {isCustomisable, isSoldOut, rowPrice} from '@/domain/menu/menuItem';
import {money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import {selectCurrency, selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {readableColourOn} from '@/theme/contrast';
import {gutter, moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {useObservable} from '@/utils/observable';
import {useStableCallback} from '@/utils/useStableCallback';
import type {InlineCartController} from './cart/createInlineCart';
import {Stars} from './Stars';

type Props = {product: Product; cart: InlineCartController};

/**
 * Also the width of the action column and of the empty space in a row without a picture, so the
 * controls line up down the list.
 */
export const PICTURE_SIZE = moderateScale(108);
const TAG_SIZE = 16;
const PADDING = 14;
const ACTION_HEIGHT = 36;
const ACTION_MARGIN = 4;
/** The space for a label inside the control's border. */
const CONTROL_WIDTH = PICTURE_SIZE - 2 * ACTION_MARGIN - 2;

/** The leaves read the product from here. When the list recycles a row, only they render, not the views around them. */
const ProductContext = createContext<Product | null>(null);
/**
 * The `!` holds because the leaves are rendered only inside the provider in `MenuItemRow`. Outside
 * it they would get the default null and fail on the first property they read.
 */
const useProduct = () => use(ProductContext)!;

/** A product with its inline cart controls. They are a sibling of the pressable card: buttons must not nest. */
export function MenuItemRow({product, cart}: Props) {
  const styles = useStyles();
  const open = useStableCallback(() => pushRoute('productDetail', {data: product}));
  // The structure of the card depends on these booleans, so two products with the same flags give
  // the same views and differ only in what the leaves draw.
  const hasTag = Boolean(tagIcon(product));
  const hasCategory = Boolean(categoryName(product));
  // A media entry alone is not enough: without an `image_fit` the row uses the empty placeholder
  // and centres the control.
  const hasPicture = Boolean(picture(product)?.image_fit);
  const canCustomise = isCustomisable(product);
  const businessType = useAppSelector(state => selectPreferences(state).business_type);
  // The business type counts as well as the product, so the result is worked out once here and
  // handed to `Action`.
  const soldOut = isSoldOut(product, businessType);
  return (
    <ProductContext value={product}>
      <View role="group" aria-label={productTitle(product)} style={styles.row}>
        <Pressable
          role="button"
          onPress={open}
          style={({pressed}) => [styles.card, pressed && styles.pressed]}
        >
          <View style={styles.texts}>
            {hasTag ? <Tag /> : null}
            <Text numberOfLines={3} style={styles.title}>
              <Title />
            </Text>
            {hasCategory ? (
              <Text numberOfLines={1} style={styles.category}>
                <Category />
              </Text>
            ) : null}
            <Rating />
            <Text style={styles.price}>
              <Price />
            </Text>
            <Text numberOfLines={2} style={styles.description}>
              <Description />
            </Text>
          </View>
          {hasPicture ? (
            <ProductPicture style={[styles.picture, canCustomise && styles.pictureAboveHint]} />
          ) : (
            <View style={styles.noPicture} />
          )}
        </Pressable>
        <View style={[styles.action, hasPicture ? styles.actionOverPicture : styles.actionCentred]}>
          <Action cart={cart} soldOut={soldOut} />
          {canCustomise && !soldOut ? (
            <FittedText numberOfLines={1} width={PICTURE_SIZE} style={styles.hint}>
              {Strings.CUSTOMISABLE}
            </FittedText>
          ) : null}
        </View>
      </View>
    </ProductContext>
  );
}

/**
 * Any link of these chains can be absent, which gives `undefined`. `MenuItemRow` tests the same
 * helpers before it renders the matching leaf; without that test `Category` would print the word
 * "undefined".
 */
const tagIcon = (product: Product) => product.tags?.[0]?.tag?.icon;
const categoryName = (product: Product) => product.category?.category_detail?.translation?.[0]?.name;
const picture = (product: Product) => mediaImage(product.media?.[0]);

/**
 * Leaves that return text return a bare string, so they must stay inside a `Text`. The row
 * supplies it, along with the style and the line limit.
 */
const Title = () => productTitle(useProduct());
const Category = () => `${Strings.IN} ${categoryName(useProduct())}`;
const Rating = () => <Stars rating={Number(useProduct().averageRating)} />;
const Price = () => money(useAppSelector(selectCurrency), rowPrice(useProduct()));
const Description = () => useProduct().translation_description;

const Tag = () => (
  <Picture
    source={tagIcon(useProduct())}
    width={TAG_SIZE}
    height={TAG_SIZE}
    style={{backgroundColor: 'transparent'}}
  />
);

const ProductPicture = ({style}: {style: StyleProp<ImageStyle>}) => (
  <Picture source={picture(useProduct())} width={PICTURE_SIZE} height={PICTURE_SIZE} style={style} />
);

/** Subscribes to its own product, so that a tap re-renders nothing else in the list. */
function Action({cart, soldOut}: {cart: InlineCartController; soldOut: boolean}) {
  const styles = useStyles();
  const {accent} = useTheme();
  const product = useProduct();
  const {id} = product;
  // Both selectors reduce the shared cart state to a plain value for this id, a number here and a
  // boolean below. Returning the lines or the list of ids would hand changes of other products to
  // this row too.
  const quantity = useObservable(cart.lines, lines => rowQuantity(lines, id));
  const isBusy = useObservable(cart.busy, ids => ids.includes(id));
  const add = useStableCallback(() => void cart.add(product));
  // The quantity is tested before `soldOut`, so a product that sells out while it is in the cart
  // keeps its stepper. With a quantity of 2 and no stock, minus still calls `cart.step(product,
  // -1)`, while plus gets no handler.
  if (quantity > 0) {
    return (
      <Stepper
        quantity={quantity}
        onDecrement={() => void cart.step(product, -1)}
        onIncrement={soldOut ? undefined : () => void cart.step(product, 1)}
        disabled={isBusy}
        isBusy={isBusy}
        style={styles.control}
      />
    );
  }
  // Reached only when none of the product is in the cart. The label takes the control's frame but
  // has no press handler.
  if (soldOut) {
    return (
      <View style={[styles.control, styles.soldOut]}>
        <FittedText width={CONTROL_WIDTH} style={styles.soldOutText}>
          {Strings.OUT_OF_STOCK}
        </FittedText>
      </View>
    );
  }
  // While this product is busy the button is disabled, so a second tap cannot start another add.
  // The spinner then replaces the text, and `accessibilityLabel` keeps the button's name. The
  // `hitSlop` of 6 on each side raises the 36 high target to 48.
  return (
    <Tap
      onPress={add}
      disabled={isBusy}
      accessibilityLabel={Strings.ADD}
      hitSlop={6}
      activeOpacity={0.9}
      style={styles.control}
    >
      {isBusy ? (
        <ActivityIndicator color={accent} aria-label={Strings.LOADING} />
      ) : (
        <FittedText width={CONTROL_WIDTH} style={styles.add}>
          {Strings.ADD}
        </FittedText>
      )}
    </Tap>
  );
}

/**
 * The control straddles the picture's lower edge. If PICTURE_SIZE is 108, the picture ends at 14 +
 * 108 = 122 and the control starts at 122 - 18 = 104 and ends at 140. The picture's bottom margin
 * of 18 makes room for the lower half, and `pictureAboveHint` adds 12 for the hint. PADDING serves
 * both the card and this offset, so the two move together. `box-none` lets presses beside the
 * control reach the card beneath, and `noPicture` keeps at least 52 of height for a centred
 * control.
 */
const useStyles = makeStyles(t => ({
  row: {marginHorizontal: gutter, borderBottomWidth: 1, borderBottomColor: t.border},
  card: {flexDirection: 'row', gap: 14, paddingVertical: PADDING},
  pressed: {opacity: 0.7},
  texts: {flex: 1, gap: 3},
  title: {...t.type('medium', 14), textTransform: 'capitalize'},
  category: t.type('regular', 11, t.textMuted),
  price: t.type('bold', 13),
  description: t.type('regular', 11, t.textSecondary),
  picture: {borderRadius: t.radius.lg, marginBottom: ACTION_HEIGHT / 2},
  pictureAboveHint: {marginBottom: ACTION_HEIGHT / 2 + 12},
  noPicture: {width: PICTURE_SIZE, minHeight: ACTION_HEIGHT + 16},
  action: {position: 'absolute', end: 0, width: PICTURE_SIZE, pointerEvents: 'box-none'},
  actionOverPicture: {top: PADDING + PICTURE_SIZE - ACTION_HEIGHT / 2},
  actionCentred: {top: 0, bottom: 0, justifyContent: 'center'},
  control: {
    minHeight: ACTION_HEIGHT,
    marginHorizontal: ACTION_MARGIN,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: t.accent,
    borderRadius: t.radius.md,
    backgroundColor: t.tint,
  },
  add: t.type('bold', 12, t.accent),
  soldOut: {borderColor: t.border, backgroundColor: t.surface},
  soldOutText: {
    ...t.type('medium', 11, readableColourOn(t.surface, t.warning, {keepHue: true})),
    textAlign: 'center',
  },
  hint: {
    ...t.type('regular', 10, t.textMuted),
    marginTop: 2,
    textAlign: 'center',
    textTransform: 'lowercase',
  },
}));
