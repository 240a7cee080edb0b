import {toCome} from '@/components/PlainPage';
import {AllPaymentMethods} from './AllPaymentMethods';
import {WebPayment} from './WebPayment';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. `toCome` marks a screen that is still to be made: a further
// design wears the first one's until then, and where there is none a plain page shows.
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
