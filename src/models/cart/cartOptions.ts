import {payBeforeOrder, payByProvider} from '@/domain/cart/paymentRules';
import type {QuantityStep} from '@/domain/cart/quantityStep';
import type {DefaultTable} from '@/domain/cart/tables';
import type {CheckoutOptions} from '@/models/checkout/checkoutOptions';
import type {AddressChoice} from '@/models/places/useDeliveryAddress';
import type {OrderDetailsKind} from './useOrderDetails';

/** What differs between the cart designs. */
export type CartOptions = CheckoutOptions & {
  quantityStep: QuantityStep;
  /** Whether the requests that change a line name the service mode. */
  linesSendMode: boolean;
  addressChoice: AddressChoice;
  defaultTable: DefaultTable;
  details: OrderDetailsKind;
};

export const classicCart: CartOptions = {
  cartHeaders: {groups: ['device', 'timezone']},
  quantityStep: 'single',
  linesSendMode: true,
  addressChoice: 'primary',
  defaultTable: 'scanned',
  details: 'none',
  checks: ['signIn', 'address', 'method', 'orderType', 'date', 'verification'],
  method: {startsWithCash: false, afterCard: 'none', whenMissing: 'message'},
  paymentRule: payBeforeOrder,
  order: 'basic',
};

export const compactCart: CartOptions = {
  ...classicCart,
  linesSendMode: false,
  addressChoice: 'local',
  defaultTable: 'none',
  details: 'note',
  checks: ['signIn', 'address'],
  method: {startsWithCash: true, afterCard: 'card', whenMissing: 'message'},
};

export const fullCart: CartOptions = {
  ...classicCart,
  cartHeaders: {groups: ['device', 'timezone', 'deviceToken']},
  quantityStep: 'batch',
  defaultTable: 'scannedOrFirst',
  details: 'all',
  checks: ['signIn', 'times', 'serviceTimes', 'method', 'address', 'date', 'verification'],
  method: {startsWithCash: false, afterCard: 'cash', whenMissing: 'screen'},
  paymentRule: payByProvider,
  order: 'extended',
};
