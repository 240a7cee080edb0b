/*
 * Shows a product as one tappable row, with a square picture at the start and title, category,
 * price and rating beside it. The raw product and the store's currency go through `productView`,
 * and the markup reads the result directly, without a context.
 */
import {Text, View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {RatingPill} from '@/components/RatingPill';
import {Tap} from '@/components/Tap';
import type {Product} from '@/domain/catalogue/product';
import {productView} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * A plain number, not scaled to the screen as the margins are. It serves as both width and height,
 * which keeps the picture square.
 */
const IMAGE_SIZE = 80;

/** A compact product row on a grey background. */
export function ProductRowCard({data = {}, onPress}: {data?: Partial<Product>; onPress?: () => void}) {
  // With no `data`, an empty object goes through the same path, so the row is still drawn. The
  // category line stays in place as an empty string when there is no category, which avoids a
  // dangling `Strings.IN`. The rating is handed to the pill without a check here.
  const styles = useStyles();
  const product = productView(data, useAppSelector(selectCurrency));
  return (
    <Tap onPress={onPress} activeOpacity={0.8} style={styles.row}>
      <Picture
        source={product.image}
        prefix="proxy_url"
        width={IMAGE_SIZE}
        height={IMAGE_SIZE}
        style={styles.image}
      />
      <View style={styles.text}>
        <Text numberOfLines={TITLE_LINES} style={styles.name}>
          {product.title}
        </Text>
        <Text numberOfLines={1} style={styles.category}>
          {product.category ? `${Strings.IN} ${product.category}` : ''}
        </Text>
        <View style={styles.footer}>
          <Text numberOfLines={1} style={styles.price}>
            {product.price}
          </Text>
          <RatingPill rating={product.rating} />
        </View>
      </View>
    </Tap>
  );
}

/**
 * `flex: 1` on the text column gives it the width left by the picture, so long titles wrap or are
 * cut instead of pushing past the edge. The row has padding at its end side only, which leaves the
 * picture flush with the start.
 */
const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: moderateScaleVertical(6),
    paddingEnd: moderateScale(10),
    borderRadius: t.radius.md,
    backgroundColor: t.surfaceVariant,
  },
  image: {borderRadius: t.radius.md},
  text: {flex: 1, marginStart: moderateScale(10), gap: moderateScaleVertical(3), paddingVertical: 6},
  name: t.type('medium', 13),
  category: t.type('regular', 10, t.textMuted),
  footer: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  price: t.type('medium', 12),
}));
