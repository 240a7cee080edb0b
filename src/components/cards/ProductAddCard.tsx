import {Pressable, Text, View} from 'react-native';
import {DashedLine} from '@/components/DashedLine';
import {FittedText} from '@/components/FittedText';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {Product} from '@/domain/catalogue/product';
import {productView} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, moderateScaleVertical, textScale, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {data?: Partial<Product>; onPress?: () => void; addToCart?: () => void};

const IMAGE_SIZE = moderateScale(100);
const ADD_PADDING = moderateScale(6);

/** A full-width product row: details on one side, the image with an add button on the other. */
export function ProductAddCard({data = {}, onPress, addToCart}: Props) {
  const styles = useStyles();
  const product = productView(data, useAppSelector(selectCurrency));
  return (
    <View style={styles.row}>
      <Tap onPress={onPress} activeOpacity={0.6} style={styles.text}>
        <Text numberOfLines={TITLE_LINES} style={styles.name}>
          {product.title}
        </Text>
        <Text numberOfLines={1} style={styles.price}>
          {product.price}
        </Text>
        <Text style={styles.description}>{product.description}</Text>
        <DashedLine style={styles.divider} />
      </Tap>
      <View>
        <Pressable accessible={false} onPress={onPress}>
          <Picture
            source={product.image}
            prefix="proxy_url"
            width={IMAGE_SIZE}
            height={IMAGE_SIZE}
            style={styles.image}
          />
        </Pressable>
        <Tap
          accessibilityLabel={`${Strings.ADD} ${product.title}`}
          onPress={addToCart}
          hitSlop={8}
          activeOpacity={0.9}
          style={styles.add}
        >
          <FittedText width={IMAGE_SIZE - 2 * ADD_PADDING} style={styles.addText}>
            {Strings.ADD}
          </FittedText>
        </Tap>
      </View>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    gap: moderateScale(16),
    marginHorizontal: moderateScale(20),
    marginVertical: moderateScaleVertical(10),
  },
  text: {flex: 1},
  name: t.type('bold', 14),
  price: {...t.type('medium', 13), marginTop: moderateScaleVertical(4)},
  description: {
    ...t.type('regular', 12, t.textSecondary),
    marginTop: moderateScaleVertical(4),
    marginBottom: moderateScaleVertical(10),
    lineHeight: textScale(17),
  },
  divider: {marginTop: 'auto'},
  image: {borderRadius: t.radius.xl},
  add: {
    alignSelf: 'center',
    minWidth: moderateScale(72),
    minHeight: moderateScale(32),
    marginTop: -moderateScale(20),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: ADD_PADDING,
    borderRadius: t.radius.md,
    backgroundColor: t.surface,
    boxShadow: t.dark ? `0 0 0 1px ${t.border}` : '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
  addText: t.type('medium', 13, t.accent),
}));
