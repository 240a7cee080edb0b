import dayjs from 'dayjs';
import type {Numeric} from '@/domain/flag';
import {resolveImageUrl} from '@/domain/image';
import {cents, fromCents} from '@/domain/money';
import type {BillingOrderDetail, BillingProduct} from '@/domain/order/billing';
import type {StringKey} from '@/languages/en';

export type Alignment = 'left' | 'center' | 'right';
/** `width` counts single-width characters. */
export type Cell = {text: string; width: number; align: Alignment};

/** One step of a receipt. An alignment, and emphasis, apply to everything after them. */
export type ReceiptOp =
  | {type: 'logo'}
  | {type: 'text'; lines: string[]; size?: 'large' | 'small'}
  | {type: 'row'; cells: Cell[]}
  | {type: 'align'; align: Alignment}
  | {type: 'emphasis'}
  | {type: 'cut'};

/** In dots. */
export const LOGO_WIDTH = 200;
const RULE = '-'.repeat(46);

export const logoUrl = (detail: BillingOrderDetail) => resolveImageUrl(detail.admin_profile?.logo, '200/200');

type Value = Numeric | null | undefined;

const toText = (value: Value) => String(value ?? '');

/** A decimal string prints as the back end sent it. */
const amountText = (amount: Value) => toText(typeof amount === 'number' ? fromCents(cents(amount)) : amount);

function dateText(time: string | null | undefined) {
  if (!time) return '';
  return dayjs(time).isValid() ? dayjs(time).format('YYYY-MM-DD [at] hh:mm A ') : time;
}

const text = (...lines: string[]): ReceiptOp => ({type: 'text', lines});
const blankLine = text('');

const twoColumns = (leftWidth: number, rightWidth: number, left: string, right: string): ReceiptOp => ({
  type: 'row',
  cells: [
    {text: left, width: leftWidth, align: 'left'},
    {text: right, width: rightWidth, align: 'right'},
  ],
});

const itemRow = (item: string, amount: string) => twoColumns(30, 13, item, amount);

function billRow(label: string, amount: Value, {labelWidth = 15, sign = ''} = {}): ReceiptOp[] {
  const value = amountText(amount);
  return value ? [twoColumns(labelWidth, 45 - labelWidth, label, sign + value), blankLine] : [];
}

/** Undefined if the price or the quantity is missing. */
const lineCents = ({quantity, price}: BillingProduct) =>
  toText(quantity) && toText(price) ? cents(Number(quantity) * Number(price)) : undefined;

function productOps(product: BillingProduct): ReceiptOp[] {
  const quantity = toText(product.quantity);
  const variant = product.pvariant?.title;
  const name = toText(product.product_name) + (variant ? `(${variant})` : '');
  const amount = lineCents(product);
  const addons = (product.addon ?? []).flatMap(addon => addon?.option?.title || []);
  return [
    itemRow(quantity ? `${quantity} X ${name}` : name, amount === undefined ? '' : toText(fromCents(amount))),
    ...(addons.length ? [itemRow(`(${addons.join(',')})`, '')] : []),
    blankLine,
  ];
}

function customerBlock(detail: BillingOrderDetail, strings: Record<StringKey, string>): ReceiptOp {
  const labelled = (label: string, value: Value) => (value ? [`${label}: ${value}`] : []);
  const address = toText(detail.address?.address);
  return text(
    ...labelled(strings.CUSTOMER, detail.user?.name),
    ...labelled(strings.ORDER_PLACE_ON, dateText(detail.created_at)),
    ...labelled(strings.TOBE_PREPARED, dateText(detail.scheduled_date_time)),
    '',
    ...(address ? [`${strings.DELIVERY}:`, address] : []),
    RULE,
  );
}

/**
 * Lays out an order's receipt. It lists the products of one store: the first, unless `storeId` names another. A missing
 * field prints nothing.
 */
export function receiptOps(
  detail: BillingOrderDetail,
  strings: Record<StringKey, string>,
  storeId?: Numeric,
): ReceiptOp[] {
  const vendors = detail.vendors ?? [];
  const vendor = vendors.find(each => each?.vendor_id && Number(each.vendor_id) === Number(storeId));
  const products = ((vendor ?? vendors[0])?.products ?? []).filter(product => product !== null);
  const total = products.reduce((sum, product) => sum + (lineCents(product) ?? 0), 0);
  // These cover the whole order, so they would mislead beside one vendor's products.
  const orderTotals = [
    ...billRow(strings.LOYALTY, detail.loyalty_amount_saved, {sign: '-'}),
    ...billRow(strings.TAXES_FEES, detail.taxable_amount),
    ...billRow(strings.PAID_AMOUNT, detail.payable_amount),
  ];
  return [
    {type: 'logo'},
    {type: 'text', lines: ['', ` ${toText(detail.order_number)}`, ''], size: 'large'},
    {type: 'align', align: 'center'},
    {type: 'text', lines: [strings.ORDER_DETAILS, ''], size: 'small'},
    {type: 'align', align: 'left'},
    customerBlock(detail, strings),
    {type: 'emphasis'},
    {type: 'align', align: 'center'},
    itemRow(strings.ITEM, strings.AMOUNT),
    ...products.flatMap(productOps),
    text('', RULE),
    {
      type: 'row',
      cells: [
        {text: strings.TOTAL, width: 16, align: 'left'},
        {text: toText(detail.item_count), width: 11, align: 'center'},
        {text: '', width: 9, align: 'center'},
        {text: toText(fromCents(total)), width: 10, align: 'right'},
      ],
    },
    blankLine,
    ...billRow(strings.DELIVERY_FEE, detail.total_delivery_fee, {labelWidth: 25}),
    ...billRow(strings.DISCOUNT, detail.total_discount, {sign: '-'}),
    ...(vendors.length > 1 ? [] : orderTotals),
    text(RULE, '', strings.WELCOME_NEXT_TIME, '', '', '', ''),
    {type: 'cut'},
  ];
}
