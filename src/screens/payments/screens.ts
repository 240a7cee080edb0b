import {notImplemented} from '@/components/NotImplementedScreen';
import {AllPaymentMethods} from './AllPaymentMethods';
import {Mobbex, Payfast, Paylink, Simplify, Square, Yoco} from './gateways';
import {WebPayment} from './WebPayment';

export const paymentsScreens = {
  AllPaymentMethods: () => AllPaymentMethods,
  PaymentOptions: notImplemented,
  TipPaymentOptions: notImplemented,
  WebPayment: () => WebPayment,
  AllinonePyments: notImplemented,
  Mobbex: () => Mobbex,
  Payfast: () => Payfast,
  Yoco: () => Yoco,
  Paylink: () => Paylink,
  Simplify: () => Simplify,
  Square: () => Square,
  Wallet: notImplemented,
  AddMoney: notImplemented,
  Subscriptions: notImplemented,
  Subscriptions2: notImplemented,
  Loyalty: notImplemented,
  Loyalty2: notImplemented,
  SendRefferal: notImplemented,
  TrackOrder: notImplemented,
};
