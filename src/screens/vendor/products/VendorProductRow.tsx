import {Text, View} from 'react-native';
import {Html} from '@/components/Html';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {Product} from '@/domain/catalogue/product';
import {productView} from '@/domain/catalogue/productView';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {moderateScale, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CARD_GAP} from '../cardList';

const PICTURE_SIZE = moderateScale(76);

export function VendorProductRow({data, onPress}: {data: Product; onPress: () => void}) {
  const card = useCardStyles();
  const styles = useStyles();
  const {title, price, image} = productView(data, useAppSelector(selectCurrency));
  return (
    <Tap onPress={onPress} activeOpacity={1} style={[card.card, card.row, styles.card]}>
      <Picture source={image} width={PICTURE_SIZE} height={PICTURE_SIZE} style={styles.picture} />
      <View style={styles.details}>
        <View style={styles.titleRow}>
          <Text numberOfLines={TITLE_LINES} style={[card.title, card.flex]}>
            {title}
          </Text>
          <Text style={card.text}>{price}</Text>
        </View>
        <Html html={data.translation?.[0]?.body_html} numberOfLines={2} />
      </View>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  card: {marginBottom: CARD_GAP, padding: moderateScale(10)},
  picture: {borderRadius: t.radius.md},
  details: {flex: 1, gap: 4},
  titleRow: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(8)},
}));
