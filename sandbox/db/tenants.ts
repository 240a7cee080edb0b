/*
 * Builds the sandbox's tenants from a list of short seeds, which state mainly what differs from
 * the common defaults. `tenants()` turns a seed's position into the tenant's number and code, and
 * its icon and tone into a logo path, then lays its overrides over one set of default preferences.
 * Each call makes new tenant and preferences objects, but the category arrays, and a language list
 * given by a seed, are the seeds' own arrays, so they must not be changed in place.
 */
import {imageRef, type ImageRef, type Tone} from './imageRef';
import {languages} from './languages';

/**
 * A finished tenant, without the seed's `icon` and `overrides`. Requests name it by `code`:
 * `checkHeaders` searches for the header's value, and `createToken` puts the user's tenant code at
 * the start of the auth token.
 */
export type Tenant = {
  /** From 1. Selects the tenant in the browser URL (`?tenant=3`). */
  number: number;
  /** The short code: six hexadecimal digits in lower case. */
  code: string;
  name: string;
  /** Shown in the tenant list on the control page. */
  description: string;
  logo: ImageRef;
  tone: Tone;
  preferences: Preferences;
  /** Ids of the home page's categories, in order. */
  categories: readonly number[];
  /** The tenant's language codes; the first is primary. */
  languages: readonly string[];
  /** Number of intro pages. */
  introPages: number;
};

/**
 * The three service `_nomenclature` keys and the flags are required, so a new name in
 * `FeatureFlag` does not compile until `defaultPreferences` has a value for it. Flags are the
 * numbers 0 and 1, not booleans.
 */
export type Preferences = {
  primary_color: string;
  secondary_color: string;
  regular_font: string;
  medium_font: string;
  bold_font: string;
  home_page_style: 1 | 2 | 3 | 4;
  /**
   * Optional because the tenant `Plain Table` has none: it overrides the default 1 with undefined.
   */
  tab_bar_style?: number;
  business_type: string;
  home_tag_line: string;
  map_key: string;
  stripe_publishable_key: string;
  razorpay_api_key: string;
  customer_support_key: string;
  customer_support_application_id: string;
  vendors_nomenclature: string;
} & Record<`${'delivery' | 'takeaway' | 'dinein'}_nomenclature`, string> &
  Record<FeatureFlag, 0 | 1>;

type FeatureFlag =
  | 'delivery_check'
  | 'takeaway_check'
  | 'dinein_check'
  | 'is_hyperlocal'
  | 'subscription_mode'
  | 'off_scheduling_at_cart'
  | 'celebrity_check'
  | 'verify_email'
  | 'verify_phone'
  | 'tip_before_order'
  | 'tip_after_order'
  | 'pickup_delivery_service_area'
  | 'gifting'
  | 'google_login'
  | 'fb_login'
  | 'twitter_login'
  | 'apple_login';

/**
 * A change here reaches each tenant whose seed does not override the key. `takeaway_check: 1`, for
 * example, holds for four of the nine; the other five set it to 0.
 */
const defaultPreferences: Preferences = {
  primary_color: '#2F7D5B',
  secondary_color: '#E8A33D',
  regular_font: 'CircularStd-Book',
  medium_font: 'CircularStd-Medium',
  bold_font: 'CircularStd-Bold',
  home_page_style: 1,
  tab_bar_style: 1,
  business_type: 'food',
  home_tag_line: 'Good things from around the corner',
  map_key: 'sandbox-map-key',
  stripe_publishable_key: 'pk_test_sandbox',
  razorpay_api_key: 'rzp_test_sandbox',
  customer_support_key: '',
  customer_support_application_id: '',
  vendors_nomenclature: 'Shops',
  delivery_nomenclature: '',
  takeaway_nomenclature: '',
  dinein_nomenclature: '',
  delivery_check: 1,
  takeaway_check: 1,
  dinein_check: 0,
  is_hyperlocal: 0,
  subscription_mode: 1,
  off_scheduling_at_cart: 0,
  celebrity_check: 0,
  verify_email: 0,
  verify_phone: 0,
  tip_before_order: 1,
  tip_after_order: 1,
  pickup_delivery_service_area: 0,
  gifting: 0,
  google_login: 0,
  fb_login: 0,
  twitter_login: 0,
  apple_login: 0,
};

/**
 * Gives the six digits that `Tenant.code` requires only for numbers 0 to 9: 3 becomes `a00003`,
 * while 10 would become `a000010`, which has seven.
 */
export const tenantCode = (number: number) => `a0000${number}`;

/**
 * The four picked fields, `icon` and `overrides` are required. Of the optional fields, `languages`
 * and `introPages` replace the defaults, but `number`, `code`, `logo` and `preferences` would be
 * overwritten by `tenants()`, so changed preferences belong in `overrides`.
 */
type TenantSeed = Pick<Tenant, 'name' | 'description' | 'tone' | 'categories'> &
  Partial<Tenant> & {icon: string; overrides: Partial<Preferences>};

/**
 * The order matters: a seed inserted in the middle renumbers those after it, and URLs or tokens
 * made earlier then point to a different tenant. Adding at the end leaves the existing numbers and
 * codes alone.
 */
const seeds: readonly TenantSeed[] = [
  {
    name: 'Basil & Co',
    description:
      'First design, gradient bar. Hyperlocal, three service modes, all sign-in methods, both verifications.',
    icon: 'herb',
    tone: 'leaf',
    categories: [201, 202, 203, 206, 204, 205, 207, 208, 209, 214, 213],
    overrides: {
      dinein_check: 1,
      is_hyperlocal: 1,
      verify_email: 1,
      verify_phone: 1,
      gifting: 1,
      google_login: 1,
      fb_login: 1,
      twitter_login: 1,
      apple_login: 1,
    },
  },
  {
    name: 'Spoonpost',
    description: 'Second design, floating bar, collections, two intro pages.',
    icon: 'bicycle',
    tone: 'tomato',
    categories: [201, 203, 202, 206, 205, 210, 214, 207, 213, 212],
    introPages: 2,
    overrides: {
      home_page_style: 2,
      tab_bar_style: 2,
      primary_color: '#D9482B',
      secondary_color: '#2D3142',
      home_tag_line: 'Fresh, fast, by bicycle',
      celebrity_check: 1,
      google_login: 1,
      apple_login: 1,
      verify_email: 1,
    },
  },
  {
    name: 'Marktlaterne',
    description: 'Third design. Hyperlocal, collections, brands, menus with sections.',
    icon: 'red-paper-lantern',
    tone: 'lilac',
    categories: [201, 202, 203, 218, 213, 212, 204, 205, 207, 208, 209, 206, 214, 210],
    overrides: {
      home_page_style: 3,
      tab_bar_style: 4,
      primary_color: '#6C4AB6',
      secondary_color: '#F08A5D',
      home_tag_line: 'The whole market in your pocket',
      dinein_check: 1,
      is_hyperlocal: 1,
      celebrity_check: 1,
      gifting: 1,
      google_login: 1,
      apple_login: 1,
      delivery_nomenclature: 'Bring it',
      takeaway_nomenclature: 'Collect',
      dinein_nomenclature: 'Eat there',
      vendors_nomenclature: 'Stalls',
      customer_support_key: 'sandbox-support-key',
      customer_support_application_id: 'sandbox-support-app',
    },
  },
  {
    name: 'Rollo',
    description: 'Taxi design.',
    icon: 'taxi',
    tone: 'lemon',
    categories: [215, 216, 210, 201],
    overrides: {
      home_page_style: 4,
      tab_bar_style: 5,
      primary_color: '#1F3A5F',
      secondary_color: '#F6C445',
      business_type: 'taxi',
      home_tag_line: 'There in minutes',
      takeaway_check: 0,
      is_hyperlocal: 1,
      vendors_nomenclature: 'Fleets',
      verify_phone: 1,
    },
  },
  {
    name: 'Botenhaus',
    description: 'First design, expanding bar. Leads to the courier screens.',
    icon: 'package',
    tone: 'sand',
    categories: [210, 211, 225, 201, 202, 209, 217],
    overrides: {
      tab_bar_style: 3,
      primary_color: '#8A5A44',
      secondary_color: '#2A9D8F',
      home_tag_line: 'We carry it',
      takeaway_check: 0,
      pickup_delivery_service_area: 1,
    },
  },
  {
    name: 'Plain Table',
    description: 'No bar style at all, one service mode, few extras.',
    icon: 'fork-and-knife',
    tone: 'slate',
    categories: [201, 203, 206],
    overrides: {
      tab_bar_style: undefined,
      primary_color: '#33415C',
      secondary_color: '#7D8597',
      takeaway_check: 0,
      subscription_mode: 0,
      tip_before_order: 0,
      tip_after_order: 0,
    },
  },
  {
    name: 'مائدة النهر',
    description: 'Arabic first.',
    icon: 'teapot',
    tone: 'mint',
    categories: [201, 203, 202, 205, 207, 206],
    languages: ['ar', 'en'],
    overrides: {
      primary_color: '#0F7173',
      secondary_color: '#E7A33E',
      home_tag_line: 'أطباق دافئة من الجيران',
    },
  },
  {
    name: 'Frischfalt',
    description: 'Third design, laundry. An order has a pick-up and a drop-off time.',
    icon: 't-shirt',
    tone: 'sky',
    categories: [209],
    overrides: {
      home_page_style: 3,
      tab_bar_style: 4,
      primary_color: '#1D6FA5',
      secondary_color: '#F2B134',
      business_type: 'laundry',
      home_tag_line: 'Collected, washed, folded',
      takeaway_check: 0,
      vendors_nomenclature: 'Laundries',
    },
  },
  {
    name: 'Tischlein',
    description: 'Third design with delivery and dine-in only.',
    icon: 'fork-and-knife',
    tone: 'tomato',
    categories: [201, 203, 202, 206],
    overrides: {
      home_page_style: 3,
      tab_bar_style: 4,
      primary_color: '#B23A48',
      secondary_color: '#FCB9B2',
      home_tag_line: 'At your table or ours',
      dinein_check: 1,
      takeaway_check: 0,
      vendors_nomenclature: 'Restaurants',
    },
  },
];

/**
 * The order of the spreads decides which value wins. `languages` and `introPages` stand before
 * `...seed`, so a seed's own value replaces them: the seventh keeps `['ar', 'en']`, the others get
 * the sort codes of the whole language list. The fields after `...seed` win over it. In
 * `preferences`, a key that is present but undefined still replaces the default. The second seed,
 * for example, becomes number 2 with code `a00002`, logo `/emblem/bicycle/tomato.webp` and two
 * intro pages.
 */
export const tenants = (): Tenant[] =>
  seeds.map(({icon, overrides, ...seed}, i) => ({
    languages: languages.map(({sort_code}) => sort_code),
    introPages: 0,
    ...seed,
    number: i + 1,
    code: tenantCode(i + 1),
    logo: imageRef(`/emblem/${icon}/${seed.tone}.webp`),
    preferences: {...defaultPreferences, ...overrides},
  }));
