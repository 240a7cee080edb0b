/*
 * Renders one vendor's part of an order as a card: a heading, the product lines with optional star
 * rating, and the vendor's own totals. It keeps no state and reports ratings upwards through
 * onRate, adding the line to the star count so that one callback can serve every product.
 */
import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {BillLine} from '@/components/bill/BillLine';
import {ProductLine} from '@/components/bill/ProductLine';
import {DashedLine} from '@/components/DashedLine';
import type {OrderVendor, OrderVendorProduct} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {useCardStyles} from '@/theme/cards';
import {ContactCard} from './ContactCard';
import {LabelValueRow} from './LabelValueRow';
import {LineRating} from './LineRating';

type Props = {
  vendor: OrderVendor;
  /** The customer's note for the whole order. */
  instructions?: string | null;
  /** Replaces the vendor's contact card. */
  heading?: ReactNode;
  /**
   * Handed to each line's rating control, so it has no effect without onRate.
   */
  reviewLabel?: string;
  /** Stars are shown only if this is set. */
  onRate?: (line: OrderVendorProduct, stars: number) => void;
};

/** One vendor's lines and totals. */
export function VendorSection({vendor: orderVendor, instructions, heading, reviewLabel, onRate}: Props) {
  const styles = useCardStyles();
  // Both ids are converted to numbers, so "3" matches 3; a strict comparison of the raw values
  // would drop that line. An undefined id becomes NaN, which equals nothing, so such a line is
  // left out.
  const lines = orderVendor.products?.filter(
    line => Number(line.vendor_id) === Number(orderVendor.vendor_id),
  );
  // The contact card also appears when heading is null, because ?? treats null like undefined. A
  // quantity of 0, or one that is not a number, leaves the caption empty.
  return (
    <View style={styles.card}>
      {heading ?? (
        <ContactCard
          image={orderVendor.vendor?.banner}
          name={orderVendor.vendor_name}
          caption={Strings.VENDER}
          phone={orderVendor.vendor?.phone_no}
        />
      )}
      {lines?.map(line => (
        <View key={line.id}>
          <ProductLine
            image={line.image_path}
            title={line.translation?.title}
            options={line.variant_options}
            addons={line.product_addons}
            amount={line.price}
            quantity={
              <Text style={styles.caption}>
                {Number(line.quantity) ? `${Strings.QTY}${line.quantity}` : ''}
              </Text>
            }
          />
          {onRate ? (
            <LineRating line={line} reviewLabel={reviewLabel} onRate={stars => onRate(line, stars)} />
          ) : null}
          <DashedLine />
        </View>
      ))}
      <LabelValueRow label={Strings.SPECIAL_INSTRUCTION} value={instructions} />
      <BillLine label={Strings.DISCOUNT} amount={orderVendor.discount_amount} isDeduction />
      <BillLine label={Strings.DELIVERY_CHARGES} amount={orderVendor.delivery_fee} />
      <BillLine label={Strings.AMOUNT} amount={orderVendor.payable_amount} showsZero />
    </View>
  );
}
