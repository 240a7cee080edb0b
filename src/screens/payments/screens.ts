import {PlainPage} from '@/components/PlainPage';
import {AllPaymentMethods} from './AllPaymentMethods';
import {WebPayment} from './WebPayment';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. A plain page stands where a screen is still to come.
export const paymentsScreens = {
  AllPaymentMethods: () => AllPaymentMethods,
  PaymentOptions: () => PlainPage,
  TipPaymentOptions: () => PlainPage,
  WebPayment: () => WebPayment,
  AllinonePyments: () => PlainPage,
  Mobbex: () => PlainPage,
  Payfast: () => PlainPage,
  Yoco: () => PlainPage,
  Paylink: () => PlainPage,
  Simplify: () => PlainPage,
  Square: () => PlainPage,
  Wallet: () => PlainPage,
  AddMoney: () => PlainPage,
  Subscriptions: () => PlainPage,
  Subscriptions2: () => PlainPage,
  Loyalty: () => PlainPage,
  Loyalty2: () => PlainPage,
  SendRefferal: () => PlainPage,
  TrackOrder: () => PlainPage,
};
