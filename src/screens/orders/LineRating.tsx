/*
 * Shows the rating of one ordered product and passes a new one to the caller. It keeps no rating
 * of its own: the stars are read from `line`, so the caller must supply an updated line after
 * `onRate`.
 */
import {StyleSheet, Text, View} from 'react-native';
import {StarRow} from '@/components/StarRow';
import {Tap} from '@/components/Tap';
import type {OrderVendorProduct} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {useCardStyles} from '@/theme/cards';
import {moderateScaleVertical} from '@/theme/sizes';

type Props = {line: OrderVendorProduct; onRate: (stars: number) => void; reviewLabel?: string};

/** A line's stars and, once it has some, the link to a written review. */
export function LineRating({line, onRate, reviewLabel}: Props) {
  const card = useCardStyles();
  // A missing rating gives NaN and then 0, which also hides the review link; "4.0" gives 4.
  const stars = Number(line.product_rating?.rating) || 0;
  return (
    <View style={styles.row}>
      <StarRow stars={stars} onRate={onRate} />
      {stars ? (
        <Tap onPress={() => openRoute('rateorder', {item: line})} hitSlop={8} style={styles.link}>
          <Text style={card.link}>{reviewLabel ?? Strings.WRITE_REVIEW}</Text>
        </Tap>
      ) : null}
    </View>
  );
}

/**
 * On a narrow screen the link wraps below the stars.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between'},
  link: {paddingVertical: 6, marginBottom: moderateScaleVertical(8)},
});
