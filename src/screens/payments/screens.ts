/*
 * Maps names to functions that return the payment screens' components. A component is read only
 * when its function is called, not while the object is built, so an import cycle that has not
 * finished loading cannot leave an undefined entry here.
 */
import {AllPaymentMethods} from './AllPaymentMethods';
import {PaymentOptions} from './PaymentOptions';
import {Mobbex, Payfast, Paylink, Simplify, Square, Yoco} from './gateways';
import {TipPaymentOptions} from './TipPaymentOptions';
import {AllinonePyments} from './AllinonePyments';
import {SendRefferal} from './SendRefferal';
import {Wallet} from './wallet/Wallet';
import {AddMoney} from './wallet/AddMoney';
import {Subscriptions2} from './subscriptions/Subscriptions2';
import {Loyalty2} from './loyalty/Loyalty2';
import {WebPayment} from './WebPayment';

/**
 * Left without a type annotation, so its exact keys stay available to code that derives types from
 * it.
 */
export const paymentsScreens = {
  AllPaymentMethods: () => AllPaymentMethods,
  PaymentOptions: () => PaymentOptions,
  TipPaymentOptions: () => TipPaymentOptions,
  WebPayment: () => WebPayment,
  AllinonePyments: () => AllinonePyments,
  Mobbex: () => Mobbex,
  Payfast: () => Payfast,
  Yoco: () => Yoco,
  Paylink: () => Paylink,
  Simplify: () => Simplify,
  Square: () => Square,
  Wallet: () => Wallet,
  AddMoney: () => AddMoney,
  Subscriptions2: () => Subscriptions2,
  Loyalty2: () => Loyalty2,
  SendRefferal: () => SendRefferal,
};
