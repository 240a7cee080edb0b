/*
 * Shows an address from one of two sources: cart.address, which locks the row, or the address in
 * model.delivery, which a tap can change through the picker.
 */
import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {CartContentProps} from '../CartFrame';

/** The delivery address, or the vendor's for takeaway and dine-in, which cannot be changed. */
export function CartAddressRow({cart, model}: CartContentProps) {
  const card = useCardStyles();
  const styles = useStyles();
  const {address, openPicker} = model.delivery;
  // Either source counts as an address for the title.
  const title = cart.address || address ? Strings.HOME_1 : Strings.ADD_ADDRESS;
  // cart.address is tested three times and must agree: it wins as the text, disables the tap and
  // removes the edit icon, so a locked row does not look editable.
  return (
    <Tap onPress={openPicker} disabled={Boolean(cart.address)} style={[card.card, card.row]}>
      <Image source={ImageMap.mapIcon} style={styles.map} />
      <View style={styles.text}>
        <Text style={card.title}>{title}</Text>
        <Text numberOfLines={2} style={card.caption}>
          {cart.address || address?.address || Strings.TAP_HERE_ADD_ADDRESS}
        </Text>
      </View>
      {cart.address ? null : <Image source={ImageMap.icEdit1} style={card.icon} />}
    </Tap>
  );
}

const useStyles = makeStyles(() => ({
  map: {width: moderateScale(40), height: moderateScale(40), resizeMode: 'contain'},
  text: {flex: 1, gap: 2},
}));
