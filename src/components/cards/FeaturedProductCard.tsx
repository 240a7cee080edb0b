import {Text, View, type ImageStyle, type StyleProp} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {PressScale} from '@/components/PressScale';
import {RatingPill} from '@/components/RatingPill';
import type {Product} from '@/domain/catalogue/product';
import {productView} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical, textScale, TITLE_LINES, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {item: Partial<Product>; onPress?: () => void; imageStyle?: StyleProp<ImageStyle>};

const WIDTH = width / 2.5;
const HEIGHT = moderateScale(100);

/** A narrow product card for horizontal lists. */
export function FeaturedProductCard({item, onPress, imageStyle}: Props) {
  const styles = useStyles();
  const product = productView(item, useAppSelector(selectCurrency));
  return (
    <PressScale onPress={onPress} style={styles.card}>
      <View>
        <Picture source={product.image} width={WIDTH} height={HEIGHT} style={[styles.image, imageStyle]} />
        <RatingPill rating={product.rating} style={styles.rating} />
      </View>
      <Text numberOfLines={TITLE_LINES} style={styles.name}>
        {product.title}
      </Text>
      <Text numberOfLines={1} style={styles.vendor}>
        {product.vendor}
      </Text>
      <View style={styles.footer}>
        <Text numberOfLines={1} style={styles.category}>
          {product.category ? `${Strings.IN} ${product.category}` : ''}
        </Text>
        <Text numberOfLines={1} style={styles.price}>
          {product.price}
        </Text>
      </View>
    </PressScale>
  );
}

const useStyles = makeStyles(t => ({
  card: {width: WIDTH},
  image: {borderRadius: t.radius.md},
  rating: {position: 'absolute', start: moderateScale(8), top: moderateScale(8)},
  name: {...t.type('medium', 12), marginTop: moderateScaleVertical(8), lineHeight: textScale(17)},
  vendor: {
    ...t.type('regular', 11, t.textSecondary),
    marginVertical: moderateScaleVertical(3),
    lineHeight: textScale(15),
  },
  footer: {flexDirection: 'row', alignItems: 'baseline', gap: moderateScale(8)},
  category: {...t.type('regular', 10, t.textMuted), flex: 1},
  price: t.type('medium', 12),
}));
