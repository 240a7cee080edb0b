import type {Tone} from '../imageRef';
import type {VendorKind, ServiceMode} from './types';

/** Compact, hand-written vendor data. `build.ts` expands it into the records that the back end sends. */
export type VendorSeed = {
  name: string;
  description: string;
  kind: VendorKind;
  /** Short label for vendor cards, e.g. "Pizza & pasta". */
  cuisine: string;
  address: [street: string, house: number];
  /** Space-separated icon names for the banner. The first is also the logo. */
  icons: string;
  tone: Tone;
  /** Simulates a vendor that has not uploaded a banner. */
  noBanner?: true;
  rating?: number;
  deliveryFee?: number;
  modes?: readonly ServiceMode[];
  hours?: readonly [open: number, close: number];
  takesPreorders?: true;
  singleVendorOnly?: true;
  /** Product list layout: menu with sections, category chips, or categories first. Default: a flat list. */
  layout?: Layout | readonly Layout[];
  /** Add-on sets by title. Products refer to them by that title. */
  addons?: Record<string, AddonSetSeed>;
  menu: Record<string, readonly ProductSeed[]>;
};

type Layout = 'menu' | 'chips' | 'categories';

export type AddonSetSeed = {min?: number; max: number; options: Record<string, number>};

export type ProductSeed = readonly [
  name: string,
  price: number,
  icons: string,
  description: string,
  attributes?: ProductAttributes,
];

export type ProductAttributes = {
  /** Price by size. The first size is the default. */
  sizes?: Record<string, number>;
  colours?: readonly ColourName[];
  /** A size and colour combination that does not exist, e.g. "Large/White". */
  missingVariant?: string;
  addons?: readonly string[];
  /** Tracked stock. Unlimited if omitted. */
  stock?: number;
  /** Stock is not tracked and the quantity is reported as 0. */
  untrackedStock?: true;
  /** Can be ordered when out of stock. */
  backorder?: true;
  min?: number;
  step?: number;
  tag?: TagName;
  brand?: string;
  chef?: string;
  rating?: number | null;
  sku?: string;
  featured?: true;
  isNew?: true;
  /** A service that is booked for a date and time. */
  scheduled?: true;
  /** Simulates a broken or missing product image. */
  image?: 'broken' | 'none';
};

export const COLOURS = {
  White: '#FFFFFF',
  Red: '#D64545',
  Pink: '#F2A7BD',
  Yellow: '#F2C94C',
  Green: '#5B8C5A',
  Blue: '#3E6FA8',
  Black: '#222222',
  Sand: '#D9C3A0',
} as const;
export type ColourName = keyof typeof COLOURS;

export const TAGS = {
  Vegetarian: 'leafy-green',
  Vegan: 'seedling',
  Spicy: 'hot-pepper',
  'House favourite': 'glowing-star',
  'Gluten-free': 'ear-of-corn',
} as const;
export type TagName = keyof typeof TAGS;
