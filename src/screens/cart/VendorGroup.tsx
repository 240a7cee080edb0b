import {Image, Text, View} from 'react-native';
import {BillLine} from '@/components/bill/BillLine';
import {ProductLine} from '@/components/bill/ProductLine';
import {Stepper} from '@/components/buttons/Stepper';
import {DashedLine} from '@/components/DashedLine';
import {Tap} from '@/components/Tap';
import type {CartVendorGroup} from '@/domain/cart/records';
import {isFalse, isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import type {CartModel} from '@/models/cart/useCart';
import {useCardStyles} from '@/theme/cards';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';

type Props = {group: CartVendorGroup; model: CartModel};

/** One vendor's lines, promo code and total. */
export function VendorGroup({group, model}: Props) {
  const styles = useCardStyles();
  return (
    <View style={styles.card}>
      <Text numberOfLines={1} role="heading" style={styles.title}>
        {group.vendor?.name}
      </Text>
      {isSet(group.is_vendor_closed) ? (
        <Text style={styles.warning}>{Strings.VENDOR_NOT_ACCEPTING_ORDERS}</Text>
      ) : null}
      {group.vendor_products?.map(line => (
        <View key={line.id}>
          <ProductLine
            image={line.cartImg ? line.cartImg.path : null}
            title={line.product.translation?.[0]?.title}
            options={line.variant_options}
            addons={line.product_addons}
            amount={line.variants?.quantity_price}
            quantity={
              <Stepper
                quantity={Number(line.quantity)}
                onDecrement={() => void model.step(line, -1)}
                onIncrement={() => void model.step(line, 1)}
                style={{width: moderateScale(104)}}
              />
            }
          />
          <DashedLine />
        </View>
      ))}
      {isFalse(group.isDeliverable) ? (
        <Text style={styles.warning}>{Strings.ITEM_NOT_DELIVERABLE}</Text>
      ) : null}
      <PromoRow group={group} model={model} />
      <BillLine label={Strings.DISCOUNT} amount={group.discount_amount} isDeduction />
      <BillLine label={Strings.DELIVERY_CHARGES} amount={group.deliver_charge} />
      <BillLine label={Strings.AMOUNT} amount={group.payable_amount} isSubtotal />
    </View>
  );
}

function PromoRow({group, model}: Props) {
  const styles = useCardStyles();
  const {couponData: coupon} = group;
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
  return (
    <View style={styles.row}>
      {icon}
      <Text numberOfLines={2} style={[styles.text, styles.flex]}>
        {[Strings.CODE, coupon.name, Strings.APPLYED].join(' ')}
      </Text>
      <Tap onPress={() => void model.removeCoupon(group)} hitSlop={12}>
        <Text style={styles.link}>{Strings.REMOVE}</Text>
      </Tap>
    </View>
  );
}
