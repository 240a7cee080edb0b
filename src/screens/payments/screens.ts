import {notImplemented} from '@/components/NotImplementedScreen';
import {AllPaymentMethods} from './AllPaymentMethods';
import {WebPayment} from './WebPayment';

export const paymentsScreens = {
  AllPaymentMethods: () => AllPaymentMethods,
  PaymentOptions: notImplemented,
  TipPaymentOptions: notImplemented,
  WebPayment: () => WebPayment,
  AllinonePyments: notImplemented,
  Mobbex: notImplemented,
  Payfast: notImplemented,
  Yoco: notImplemented,
  Paylink: notImplemented,
  Simplify: notImplemented,
  Square: notImplemented,
  Wallet: notImplemented,
  AddMoney: notImplemented,
  Subscriptions: notImplemented,
  Subscriptions2: notImplemented,
  Loyalty: notImplemented,
  Loyalty2: notImplemented,
  SendRefferal: notImplemented,
  TrackOrder: notImplemented,
};
