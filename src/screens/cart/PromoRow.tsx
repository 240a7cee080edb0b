/*
 * Switches one row between two forms by the group's couponData, so a change shows once the parent
 * passes a group with new data. Both forms hand the whole group to the model, which opens the
 * offers or removes the coupon.
 */
import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import type {CartVendorGroup} from '@/domain/cart/records';
import {Strings} from '@/languages/strings';
import type {CartModel} from '@/models/cart/useCart';
import {useCardStyles} from '@/theme/cards';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';

/** Opens a vendor's promo codes, or shows the applied one. */
export function PromoRow({group, model}: {group: CartVendorGroup; model: CartModel}) {
  const styles = useCardStyles();
  const {couponData: coupon} = group;
  // Built once because both branches below start with it.
  const icon = <Image source={ImageMap.percent} style={styles.icon} />;
  if (!coupon) {
    return (
      <Tap onPress={() => model.openOffers(group)} style={styles.row}>
        {icon}
        <Text style={[styles.link, styles.flex]}>{Strings.APPLY_PROMO_CODE}</Text>
        <Image source={ImageMap.goRight} style={[styles.arrow, mirrored]} />
      </Tap>
    );
  }
  // The row itself is a plain View here, so only the remove text reacts to taps, and not while the
  // model is busy.
  return (
    <View style={styles.row}>
      {icon}
      <Text numberOfLines={2} style={[styles.text, styles.flex]}>
        {[Strings.CODE, coupon.name, Strings.APPLYED].join(' ')}
      </Text>
      <Tap onPress={() => void model.removeCoupon(group)} disabled={model.busy} hitSlop={12}>
        <Text style={styles.link}>{Strings.REMOVE}</Text>
      </Tap>
    </View>
  );
}
