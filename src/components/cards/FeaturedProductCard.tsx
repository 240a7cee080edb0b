import {Text, View, type ImageStyle, type StyleProp} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {PressScale} from '@/components/PressScale';
import {RatingPill} from '@/components/RatingPill';
import type {Product} from '@/domain/catalogue/product';
import {productView} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {item: Partial<Product>; onPress?: () => void; imageStyle?: StyleProp<ImageStyle>};

const WIDTH = width / 2.5;
const HEIGHT = moderateScale(100);

/** A narrow tile for strips that scroll sideways. */
export function FeaturedProductCard({item, onPress, imageStyle}: Props) {
  const styles = useStyles();
  const product = productView(item, useAppSelector(selectCurrency));
  const isRated = product.rating !== '0.0';
  return (
    <PressScale onPress={onPress} style={styles.card}>
      <View>
        <Picture of={product.picture} width={WIDTH} height={HEIGHT} style={[styles.picture, imageStyle]} />
        {isRated ? <RatingPill rating={product.rating} style={styles.rating} /> : null}
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {product.title}
      </Text>
      <Text numberOfLines={1} style={styles.vendor}>
        {product.vendor}
      </Text>
      <View style={styles.foot}>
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
  picture: {borderRadius: moderateScale(10)},
  rating: {position: 'absolute', start: moderateScale(8), top: moderateScale(8)},
  name: {
    marginTop: moderateScaleVertical(8),
    fontFamily: t.fonts.medium,
    fontSize: textScale(12),
    lineHeight: textScale(17),
    color: t.text,
  },
  vendor: {
    marginVertical: moderateScaleVertical(3),
    fontFamily: t.fonts.regular,
    fontSize: textScale(11),
    lineHeight: textScale(15),
    color: t.textSoft,
  },
  foot: {flexDirection: 'row', alignItems: 'baseline', gap: moderateScale(8)},
  category: {flex: 1, fontFamily: t.fonts.regular, fontSize: textScale(10), color: t.textFaint},
  price: {fontFamily: t.fonts.medium, fontSize: textScale(12), color: t.text},
}));
