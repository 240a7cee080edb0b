import type {Category} from './catalogue/categories';
import type {
  AddonOption,
  AddonSet,
  Brand,
  Chef,
  Product,
  ProductVariant,
  ServiceMode,
  Vendor,
} from './catalogue/types';
import type {ImageRef} from './imageRef';
import type {Promo} from './promos';
import type {Tenant} from './tenants';

export type {Tenant} from './tenants';

/** The sandbox's in-memory data. Route handlers mutate it in place. */
export type Database = {
  now(): number;
  tenants: readonly Tenant[];
  /** Shared by all tenants. */
  catalogue: Catalogue;
  accounts: Accounts;
  sales: Sales;
  uploads: Uploads;
  applications: Application[];
  pushes: Push[];
  wishlists: Wishlists;
};

export type Catalogue = {
  vendors: Vendor[];
  products: Product[];
  categories: readonly Category[];
  brands: readonly Brand[];
  chefs: readonly Chef[];
};

export type Accounts = {
  users: User[];
  /** Verification codes sent by SMS or e-mail, newest last. */
  codes: {tenantCode: string; to: string; code: string; at: number}[];
  nextId: number;
};

export type User = {
  id: number;
  tenantCode: string;
  /**
   * The e-mail address, phone number or social sign-in id the account was created with. It is part of the
   * auth token, so it never changes.
   */
  account: string;
  password: string;
  name: string;
  email: string;
  /** Digits without the calling code. */
  phone: string;
  dialCode: string;
  country: string;
  emailVerified: boolean;
  phoneVerified: boolean;
  avatar: ImageRef;
  /** Owns vendors and can see their orders. */
  isVendorOwner: boolean;
  addresses: Address[];
  /** Push token of the device that signed in last. */
  pushToken: string | null;
};

/** A saved address, in the shape the back end sends. */
export type Address = {
  id: number;
  user_id: number;
  address: string;
  street: string;
  house_number: string;
  city: string;
  state: string;
  pincode: string;
  country: string;
  country_code: string;
  phonecode: string;
  latitude: number | string;
  longitude: number | string;
  is_primary: 0 | 1;
  /** 1 home, 2 work, 3 other. */
  type: number;
  /** The user's label for an address of type 3. */
  type_name: string;
};

export type Sales = {
  carts: Cart[];
  orders: Order[];
  /** Codes of the tenants whose order history has been seeded. */
  seeded: Set<string>;
  payments: Payment[];
  /** Keyed by user id. */
  wallets: Map<number, Wallet>;
  nextId: number;
};

export type Cart = {
  id: number;
  tenantCode: string;
  /** `user <id>`, or `device <id>` for a guest. */
  owner: string;
  mode: ServiceMode;
  lines: CartLine[];
  /** Promo id by vendor id. */
  promos: Record<number, number>;
  /** Table id by vendor id. */
  tables: Record<number, number>;
  schedule: Schedule;
};

export type CartLine = {
  id: number;
  vendorId: number;
  productId: number;
  variantId: number;
  /** Ids of the selected add-on options. */
  addons: number[];
  quantity: number;
  /** The time selected for a scheduled service. */
  scheduledAt: string | null;
};

export type Schedule = {
  schedule_type: 'now' | 'schedule' | null;
  scheduled_date_time: string | null;
  schedule_pickup: string | null;
  schedule_dropoff: string | null;
  comment_for_pickup_driver: string | null;
  comment_for_dropoff_driver: string | null;
  comment_for_vendor: string | null;
};

/** A cart line with its ids resolved to records. */
export type ResolvedLine = {
  line: CartLine;
  vendor: Vendor;
  product: Product;
  variant: ProductVariant;
  addons: {set: AddonSet; option: AddonOption}[];
};

/** All amounts are whole cents of the selected currency. */
export type Bill = {
  groups: VendorGroup[];
  /** Sum of the groups' `payable` amounts. */
  subTotal: number;
  tax: number;
  serviceFee: number;
  subscriptionDiscount: number;
  loyalty: number;
  wallet: number;
  /** Excludes the tip. */
  payable: number;
};

export type VendorGroup = {
  vendor: Vendor;
  items: (ResolvedLine & {unit: number; total: number})[];
  promo: Promo | undefined;
  discount: number;
  deliveryFee: number;
  payable: number;
  open: boolean;
  deliverable: boolean;
};

export type Order = {
  id: number;
  number: string;
  tenantCode: string;
  userId: number;
  placedAt: number;
  mode: ServiceMode;
  /** Exchange rate of the currency of the bill and the tips. */
  rate: number;
  bill: Bill;
  /** Paid together with the bill. */
  tip: number;
  tipAfterOrder: number;
  /** Ids of the payments made for this order. */
  transactions: string[];
  address: Address | undefined;
  paymentOptionId: number;
  schedule: Schedule;
  isGift: boolean;
  /** Each vendor's share of the order. Order lists show one row per part. */
  parts: OrderPart[];
  ride?: Ride;
};

export type OrderPart = {
  group: VendorGroup;
  tableId: number | null;
  lines: OrderLine[];
  /** Start time of each step, in milliseconds. Infinity while a step waits for the vendor. */
  steps: Record<Step, number>;
  isAutoAccepted?: boolean;
  rejected: {at: number; reason: string} | null;
};

export type Step = 'placed' | 'accepted' | 'processing' | 'onTheWay' | 'delivered';

export type OrderLine = {
  id: number;
  item: VendorGroup['items'][number];
  rating: Rating | null;
  returned: {reason: string; at: number; comment?: string; files?: string[]} | null;
};

export type Rating = {id: number; stars: number; review: string; files: {id: number; file: ImageRef}[]};

/** A taxi ride or courier job. */
export type Ride = {
  tasks: Task[];
  note: string;
  /** The booking form's questions and answers, as a JSON string. */
  answers: string;
};

/** One stop of a ride. */
type Task = {
  task_type_id: number;
  latitude: number;
  longitude: number;
  address: string;
  pre_address: string;
};

export type PaymentPurpose = 'cart' | 'wallet' | 'tip' | 'subscription';

/** One payment attempt, successful or not. */
export type Payment = {
  /** The transaction id. */
  id: string;
  tenantCode: string;
  userId: number;
  optionId: number;
  purpose: PaymentPurpose;
  /** In cents of the currency whose exchange rate is `rate`. */
  amount: number;
  rate: number;
  state: 'open' | 'paid' | 'refused';
  createdAt: number;
  /** What the payment was used for: an order id, a plan's slug or 'wallet'. */
  usedFor: number | string | null;
  /** Set if the order was placed before the payment. */
  orderNumber?: string;
  /** Set on a payment for a subscription. */
  planSlug?: string;
};

/** A user's balance, loyalty points and subscription. Amounts are cents of the base currency. */
export type Wallet = {
  balance: number;
  /** Newest first. Credits are positive, debits negative. */
  transactions: {amount: number; description: string; at: number}[];
  pointsEarned: number;
  pointsUsed: number;
  subscription: {planId: number; slug: string; until: number; cancelledAt: number | null} | null;
};

/** `to` is the recipient's push token; null sends the message to every device. */
export type Push = {number: number; to: string | null; message: PushMessage};

/** A message in the shape the messaging service delivers to the app. */
export type PushMessage = {
  messageId: string;
  notification: {title: string; body: string; sound: string; android: {sound: string; channelId: string}};
  data: Record<string, string>;
};

/** An accepted sign-up of a vendor or a driver, by the names of its parts. */
export type Application = {
  kind: 'vendor' | 'driver';
  fields: Record<string, unknown>;
  files: Record<string, ImageRef>;
};

/** Uploaded images by file name. */
export type Uploads = Map<string, Upload>;

export type Upload = {bytes: Uint8Array<ArrayBuffer>; type: string};

/** Product ids by user id, newest last. */
export type Wishlists = Map<number, number[]>;
