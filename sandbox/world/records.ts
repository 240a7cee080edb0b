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
} from './catalogue/records';
import type {ImageRef} from './picture';
import type {Promo} from './promos';
import type {Tenant} from './tenants';

export type {Tenant} from './tenants';

/** Everything the sandbox knows. Plain records, changed in place by the routes. */
export type World = {
  now(): number;
  tenants: readonly Tenant[];
  /** What is sold: the same for every tenant. */
  catalogue: Catalogue;
  /** Who buys: users, codes sent to them, addresses. */
  accounts: Accounts;
  /** Carts, promo codes, orders and payments. */
  books: Books;
  uploads: Uploads;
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
  /** Codes that went out by text message or e-mail, newest last. */
  codes: {tenantCode: string; to: string; code: string; at: number}[];
  nextId: number;
};

export type User = {
  id: number;
  tenantCode: string;
  /** The e-mail address, phone number or provider's id with which the account was opened. Its token bears it, so it never changes. */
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
  picture: ImageRef;
  /** Has shops of its own, and sees their orders. */
  ownsShops: boolean;
  addresses: Address[];
  /** Where push messages reach the device of the last sign-in. */
  pushToken: string | null;
};

/** An entry of the address book, as the back end sends it. */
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
  /** What the customer calls a place of type 3. */
  type_name: string;
};

/** What is written down about money and goods. */
export type Books = {
  carts: Cart[];
  orders: Order[];
  /** Codes of the tenants whose earlier orders are written down already. */
  seeded: Set<string>;
  payments: Payment[];
  /** By the user's id. */
  purses: Map<number, Purse>;
  nextId: number;
};

export type Cart = {
  id: number;
  tenantCode: string;
  /** A user's, else a device's. */
  owner: string;
  mode: ServiceMode;
  lines: CartLine[];
  /** Promo codes by vendor. */
  promos: Record<number, number>;
  /** Tables by vendor. */
  tables: Record<number, number>;
  schedule: Schedule;
};

export type CartLine = {
  id: number;
  vendorId: number;
  productId: number;
  variantId: number;
  /** Ids of the chosen extras. */
  extras: number[];
  quantity: number;
  /** The time that was chosen for a service. */
  at: string | null;
};

export type Schedule = {
  schedule_type: 'now' | 'schedule' | null;
  scheduled_date_time: string | null;
  schedule_pickup: string | null;
  schedule_dropoff: string | null;
  comment_for_pickup_driver: string;
  comment_for_dropoff_driver: string;
  comment_for_vendor: string;
};

/** A line with the records that it names. */
export type Chosen = {
  line: CartLine;
  vendor: Vendor;
  product: Product;
  variant: ProductVariant;
  extras: {set: AddonSet; option: AddonOption}[];
};

/** All amounts are whole cents of the currency that the customer sees. */
export type Bill = {
  groups: Group[];
  /** What all vendors ask for together. */
  subTotal: number;
  tax: number;
  serviceFee: number;
  membership: number;
  loyalty: number;
  wallet: number;
  /** Before a tip. */
  payable: number;
};

export type Group = {
  vendor: Vendor;
  items: (Chosen & {unit: number; total: number})[];
  promo: Promo | undefined;
  discount: number;
  deliveryFee: number;
  payable: number;
  open: boolean;
  inReach: boolean;
};

export type Order = {
  id: number;
  number: string;
  tenantCode: string;
  userId: number;
  placedAt: number;
  mode: ServiceMode;
  /** Rate of the currency in which the bill and the tip are counted. */
  rate: number;
  bill: Bill;
  /** Paid along with the bill. */
  tip: number;
  /** Given when the food was there. */
  laterTip: number;
  /** Ids of the payments made for it. */
  transactions: string[];
  address: Address | undefined;
  paymentOptionId: number;
  schedule: Schedule;
  isGift: boolean;
  /** One for each shop; all lists count these. */
  parts: OrderPart[];
  ride?: Ride;
};

export type OrderPart = {
  group: Group;
  tableId: number | null;
  lines: OrderLine[];
  /** When each step begins, in milliseconds. A step that waits for the shop begins never. */
  steps: Steps;
  rejected: {at: number; reason: string} | null;
};

export type Steps = [
  placed: number,
  accepted: number,
  processing: number,
  onTheWay: number,
  delivered: number,
];

export type OrderLine = {
  id: number;
  item: Group['items'][number];
  rating: Rating | null;
  returned: {reason: string; at: number} | null;
};

export type Rating = {id: number; stars: number; review: string; files: {id: number; file: ImageRef}[]};

/** A booked ride or an errand. */
export type Ride = {
  tasks: Task[];
  note: string;
  /** JSON text: questions and answers. */
  answers: string;
};

/** A stop of a ride, as it was booked. */
export type Task = {
  task_type_id: number;
  latitude: number;
  longitude: number;
  address: string;
  pre_address: string;
};

export type Purpose = 'cart' | 'wallet' | 'tip' | 'subscription';

/** One attempt to take money from somebody. */
export type Payment = {
  /** The transaction id. */
  id: string;
  tenantCode: string;
  userId: number;
  optionId: number;
  purpose: Purpose;
  /** Cents, and the rate of their currency. */
  amount: number;
  rate: number;
  state: 'open' | 'paid' | 'refused';
  /** The order, tip, top-up or plan that was given for it. */
  usedFor: number | string | null;
  /** The order that waits for this payment. */
  orderNumber?: string;
  at: number;
};

/** Wallet, points and membership of a user. Amounts are cents of the first currency. */
export type Purse = {
  wallet: number;
  /** Newest first; money that came in is positive. */
  moves: {amount: number; about: string; at: number}[];
  pointsEarned: number;
  pointsUsed: number;
  membership: {planId: number; slug: string; until: number; cancelledAt: number | null} | null;
};

/** `to` is the receiver's push token; without one every device gets the message. */
export type Push = {number: number; to: string | null; message: PushMessage};

/** A message as the messaging service hands it to the app. */
export type PushMessage = {
  messageId: string;
  notification: {title: string; body: string; sound: string; android: {sound: string; channelId: string}};
  data: Record<string, string>;
};

/** Pictures that people sent, by file name. */
export type Uploads = Map<string, Upload>;

export type Upload = {bytes: Uint8Array<ArrayBuffer>; type: string};

/** Ids of the products that each user marked, newest last. */
export type Wishlists = Map<number, number[]>;
