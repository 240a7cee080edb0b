import type {HeaderOptions} from '@/actions/actions';
import type {CheckoutCheck} from '@/domain/cart/checkout';
import type {PaymentRule} from '@/domain/cart/paymentRules';

export type MethodOptions = {
  startsWithCash: boolean;
  /** The selected method after an order paid by card. With `none`, a refused card is deselected too. */
  afterCard: 'none' | 'card' | 'cash';
  /** Whether a missing method or sign-in shows a message, or opens the screen that supplies it. */
  whenMissing: 'message' | 'screen';
};

export type CheckoutOptions = {
  /** The headers of every cart load. */
  cartHeaders: HeaderOptions;
  /** The checks to run before ordering, in this order. */
  checks: readonly CheckoutCheck[];
  method: MethodOptions;
  paymentRule: PaymentRule;
  /**
   * An `extended` order also carries the service mode, the gift flag and the position, and may continue on a
   * gateway's screen or on the tracking screen of a home service.
   */
  order: 'basic' | 'extended';
};
