/*
 * Draws one tappable card row from the option and callback its parent passes in, and keeps no
 * state of its own.
 */
import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import type {PaymentOption} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {useCardStyles} from '@/theme/cards';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';

/** Shows the selected payment method and opens the picker. */
export function PaymentRow({method, onPress}: {method: PaymentOption | undefined; onPress: () => void}) {
  const styles = useCardStyles();
  // The label is the first non-empty text, so an empty title_lng falls through to title, and an
  // undefined method ends at the prompt.
  return (
    <Tap onPress={onPress} style={[styles.card, styles.row]}>
      <Image source={ImageMap.paymentMethod} style={styles.icon} />
      <View style={styles.flex}>
        <Text style={styles.text}>{method?.title_lng || method?.title || Strings.SELECT_PAYMENT_METHOD}</Text>
      </View>
      <Image source={ImageMap.goRight} style={[styles.arrow, mirrored]} />
    </Tap>
  );
}
