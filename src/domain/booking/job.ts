import type {Numeric} from '@/domain/flag';
import type {DispatchTracking, OrderVendorProduct} from '@/domain/order/records';
import type {StringKey} from '@/languages/en';
import {parseJson} from '@/utils/text';
import type {BookingAnswer} from './records';

const STATUS_LABELS: Record<string, StringKey | undefined> = {
  unassigned: 'UNASSIGNED',
  assigned: 'ASSIGNED',
  arrived: 'ARRIVED',
  completed: 'COMPLETE',
};

export const statusLabel = (job: DispatchTracking) => STATUS_LABELS[job.order?.status ?? ''];

export const isUnassigned = (job: DispatchTracking | undefined) => job?.order?.status === 'unassigned';

export const isCompleted = (job: DispatchTracking | undefined) => job?.order?.status === 'completed';

export const driverNumber = (id: Numeric | null | undefined) => (id ? String(id).padStart(4, '0') : '');

/** Returns the URLs of the driver's photos. There are none to show until the pick-up has one. */
export const proofImages = ({tasks, base_url}: DispatchTracking): string[] =>
  tasks?.[0]?.proof_image
    ? tasks.flatMap(task => (task.proof_image ? `${base_url ?? ''}/${task.proof_image}` : []))
    : [];

/** Parses the answers given at booking. Other clients leave null in place of an unanswered question. */
export function answersOf({user_product_order_form: json}: OrderVendorProduct): Partial<BookingAnswer>[] {
  const answers = parseJson(json);
  return Array.isArray(answers) ? answers.filter(Boolean) : [];
}

const INVOICE_FIELDS = [
  ['DELIVERYFEE', 'delivery_fee'],
  ['DISCOUNT', 'discount_amount'],
  ['TAX_AMOUNT', 'taxable_amount'],
  ['SUBTOTAL', 'subtotal_amount'],
  ['TOTAL', 'payable_amount'],
] as const;

/** Amounts are passed on as the back end formatted them. */
export const invoiceRows = ({order_details}: DispatchTracking) =>
  INVOICE_FIELDS.flatMap(([label, field]) => {
    const amount = order_details?.[field];
    return amount && amount !== '0.00' ? {label, amount} : [];
  });
