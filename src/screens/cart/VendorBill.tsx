/*
 * Lists one vendor group's discount, delivery charge and payable amount as given, without adding
 * them up; the caller chooses the discount's label.
 */
import {BillLine} from '@/components/bill/BillLine';
import type {CartVendorGroup} from '@/domain/cart/records';
import {Strings} from '@/languages/strings';

export const VendorBill = ({group, discountLabel}: {group: CartVendorGroup; discountLabel: string}) => (
  <>
    <BillLine label={discountLabel} amount={group.discount_amount} isDeduction />
    <BillLine label={Strings.DELIVERY_CHARGES} amount={group.deliver_charge} />
    <BillLine label={Strings.AMOUNT} amount={group.payable_amount} showsZero />
  </>
);
