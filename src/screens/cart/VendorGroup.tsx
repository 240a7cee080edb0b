/*
 * Lays out a vendor's part of the cart as one card: name, warnings, product lines with steppers,
 * promo row and bill. The group supplies everything shown, while quantity and coupon changes go
 * through the model. Nothing is stored here, so a new quantity appears once the parent passes an
 * updated group.
 */
import {Text, View} from 'react-native';
import {ProductLine} from '@/components/bill/ProductLine';
import {Stepper} from '@/components/buttons/Stepper';
import {DashedLine} from '@/components/DashedLine';
import type {CartVendorGroup} from '@/domain/cart/records';
import {productTitle} from '@/domain/catalogue/productView';
import {isFalse, isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import type {CartModel} from '@/models/cart/useCart';
import {useCardStyles} from '@/theme/cards';
import {moderateScale, TITLE_LINES} from '@/theme/sizes';
import {PromoRow} from './PromoRow';
import {VendorBill} from './VendorBill';

/**
 * The two belong together: the model's methods receive lines and coupons taken from this group.
 */
type Props = {group: CartVendorGroup; model: CartModel};

/** One vendor's lines, promo code and total. */
export function VendorGroup({group, model}: Props) {
  const styles = useCardStyles();
  // Both stepper buttons send the whole line with a change of -1 or 1, not a final quantity. A
  // missing vendor_products list draws no lines, but the promo row and bill still follow.
  return (
    <View style={styles.card}>
      <Text numberOfLines={TITLE_LINES} role="heading" style={styles.title}>
        {group.vendor?.name}
      </Text>
      {isSet(group.is_vendor_closed) ? (
        <Text style={styles.warning}>{Strings.VENDOR_NOT_ACCEPTING_ORDERS}</Text>
      ) : null}
      {group.vendor_products?.map(line => (
        <View key={line.id}>
          <ProductLine
            image={line.cartImg ? line.cartImg.path : null}
            imagePrefix="proxy_url"
            title={productTitle(line.product)}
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
      <VendorBill group={group} discountLabel={Strings.DISCOUNT} />
    </View>
  );
}
