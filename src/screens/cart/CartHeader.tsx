/*
 * Draws the top card of the cart: an address row, the table row and a button that clears the cart.
 * The row has two modes, chosen by whether the cart carries an address itself. The address picker
 * is opened through the model, and CartFrame is what shows it.
 */
import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {useCardStyles} from '@/theme/cards';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';
import type {CartContentProps} from './CartFrame';
import {TableRow} from './TableRow';

/** The delivery address (or the vendor's, for takeaway and dine-in), the table and the clear button. */
export function CartHeader({cart, model}: CartContentProps) {
  const styles = useCardStyles();
  const {address, openPicker} = model.delivery;
  // An empty or null cart address counts as no vendor address. The row can then be tapped, and
  // shows the customer's address or, failing that, the prompt to add one. With a vendor address
  // the tap is disabled and the arrow hidden, as there is nothing to choose.
  const isVendorAddress = Boolean(cart.address);
  return (
    <View style={styles.card}>
      <Tap onPress={openPicker} disabled={isVendorAddress} style={styles.row}>
        <Image source={ImageMap.locationSmall} style={styles.icon} />
        <View style={styles.flex}>
          <Text style={styles.caption}>{isVendorAddress ? `${Strings.ADDRESS}:` : Strings.DELIVERYAT}</Text>
          <Text numberOfLines={2} style={styles.text}>
            {cart.address || address?.address || Strings.ADD_ADDRESS}
          </Text>
        </View>
        {isVendorAddress ? null : <Image source={ImageMap.goRight} style={[styles.arrow, mirrored]} />}
      </Tap>
      <TableRow cart={cart} model={model} />
      <ClearCartButton onPress={() => void model.clear()} />
    </View>
  );
}

/**
 * Takes only a callback, so the caller decides what clearing does; the tap calls it at once, with
 * no question asked here.
 */
function ClearCartButton({onPress}: {onPress: () => void}) {
  const card = useCardStyles();
  const styles = useStyles();
  return (
    <Tap onPress={onPress} style={styles.clearButton}>
      <Text style={card.link}>{Strings.CLEARCART}</Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  clearButton: {
    minHeight: 40,
    marginTop: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: t.radius.md,
    backgroundColor: t.tint,
  },
}));
