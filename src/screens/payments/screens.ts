import {toCome} from '@/components/PlainPage';
import {AllPaymentMethods} from './AllPaymentMethods';
import {WebPayment} from './WebPayment';

export const paymentsScreens = {
  AllPaymentMethods: () => AllPaymentMethods,
  PaymentOptions: toCome,
  TipPaymentOptions: toCome,
  WebPayment: () => WebPayment,
  AllinonePyments: toCome,
  Mobbex: toCome,
  Payfast: toCome,
  Yoco: toCome,
  Paylink: toCome,
  Simplify: toCome,
  Square: toCome,
  Wallet: toCome,
  AddMoney: toCome,
  Subscriptions: toCome,
  Subscriptions2: toCome,
  Loyalty: toCome,
  Loyalty2: toCome,
  SendRefferal: toCome,
  TrackOrder: toCome,
};
