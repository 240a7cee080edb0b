import {Text, View} from 'react-native';
import {BillLine} from '@/components/bill/BillLine';
import {ProductLine} from '@/components/bill/ProductLine';
import {DashedRule} from '@/components/DashedRule';
import {StarRow} from '@/components/StarRow';
import type {OrderVendor, OrderVendorProduct} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {useCardStyles} from '@/theme/cards';
import {ContactCard} from './ContactCard';
import {LabelValueRow} from './LabelValueRow';

type Props = {
  of: OrderVendor;
  /** What the customer wrote for the whole order. */
  instructions: string | null | undefined;
  /** Without it the products cannot be rated. */
  onRate?: (line: OrderVendorProduct, stars: number) => void;
};

/** What was ordered from one vendor, and what it costs there. */
export function VendorSection({of, instructions, onRate}: Props) {
  const styles = useCardStyles();
  const lines = of.products?.filter(line => Number(line.vendor_id) === Number(of.vendor_id));
  return (
    <View style={styles.card}>
      <ContactCard
        picture={of.vendor?.banner}
        name={of.vendor_name}
        caption={Strings.VENDER}
        phone={of.vendor?.phone_no}
      />
      {lines?.map(line => (
        <View key={line.id}>
          <ProductLine
            picture={line.image_path}
            title={line.translation?.title}
            options={line.variant_options}
            addons={line.product_addons}
            amount={line.price}
            quantity={
              <Text style={styles.soft}>{Number(line.quantity) ? `${Strings.QTY}${line.quantity}` : ''}</Text>
            }
          />
          {onRate ? (
            <StarRow stars={Number(line.product_rating?.rating) || 0} onRate={stars => onRate(line, stars)} />
          ) : null}
          <DashedRule />
        </View>
      ))}
      <LabelValueRow label={Strings.SPECIAL_INSTRUCTION} value={instructions} />
      <BillLine label={Strings.DISCOUNT} amount={of.discount_amount} less />
      <BillLine label={Strings.DELIVERY_CHARGES} amount={of.delivery_fee} />
      <BillLine label={Strings.AMOUNT} amount={of.payable_amount} sum />
    </View>
  );
}
