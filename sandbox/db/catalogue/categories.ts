/*
 * Defines the home page categories and decides which vendors and products belong to each. A
 * category stores no members: `includesVendor` compares its kinds and cuisine word with a vendor,
 * and `categoryProducts` collects the products of the vendors that match. Subcategories sit in the
 * same flat list and name their parent by `parentId`.
 */
import {generatedImage, iconRef, type ImageRef, type Tone} from '../imageRef';
import {slugify} from '../text';
import type {Flag, VendorKind, Product, Vendor} from './types';

/**
 * Each title is also a key of `TYPE_IDS`, so adding one here fails to compile until it has a
 * number there.
 */
export type RedirectTo =
  | 'Vendor'
  | 'Product'
  | 'Category'
  | 'Subcategory'
  | 'Brand'
  | 'Celebrity'
  | 'Dispatcher'
  | 'Pickup/Delivery'
  | 'On Demand Service'
  | 'Laundry';

/** A home page category or one of its subcategories. */
export type Category = {
  id: number;
  name: string;
  slug: string;
  redirect_to: RedirectTo;
  /**
   * Repeats `redirect_to` twice beside its number from `TYPE_IDS`. `category` fills all of them
   * from one argument, which keeps them equal.
   */
  type: {id: number; title: RedirectTo; redirect_to: RedirectTo};
  image: ImageRef;
  icon: ImageRef;
  is_show_category: Flag;
  /** 2: a notice about prohibited goods is shown first. */
  warning_page_id?: number;
  /** 1: opens the parcel form. Any other value opens the list of stops. */
  template_type_id?: number;
  translation: {name: string; meta_description: string}[];
  parentId?: number;
  /** The kinds of vendor that the category lists, with their products. */
  kinds: readonly VendorKind[];
  /** Limits the category to vendors whose `cuisine` contains this word. */
  cuisine?: string;
};

/**
 * The numbers skip 2, so they cannot be derived from the order of the keys. `buildProduct` writes
 * its own `type_id` values and does not read this table.
 */
const TYPE_IDS: Record<RedirectTo, number> = {
  Product: 1,
  Vendor: 3,
  Brand: 4,
  Celebrity: 5,
  Subcategory: 6,
  'Pickup/Delivery': 7,
  'On Demand Service': 8,
  Laundry: 9,
  Dispatcher: 10,
  Category: 11,
};

/**
 * Lists the only fields that a call may add through the options. `category` spreads them last, so
 * a wider type would let them overwrite computed fields such as `slug` or `type`.
 */
type CategoryOptions = Partial<
  Pick<Category, 'cuisine' | 'parentId' | 'warning_page_id' | 'template_type_id'>
> & {
  svg?: true;
};

/**
 * `svg` is split off from the other options because it only selects the icon's format and must not
 * end up in the record. The image uses the whole icon list and the icon just its first name:
 * Pharmacy shows three things in its image, but only 'pill' as its icon.
 */
function category(
  id: number,
  name: string,
  redirect_to: RedirectTo,
  icon: string,
  tone: Tone,
  kinds: readonly VendorKind[],
  description = '',
  {svg, ...options}: CategoryOptions = {},
): Category {
  const slug = slugify(name);
  return {
    id,
    name,
    slug,
    redirect_to,
    kinds,
    type: {id: TYPE_IDS[redirect_to], title: redirect_to, redirect_to},
    image: generatedImage('shop', icon, tone),
    icon: iconRef(icon.split(' ')[0]!, svg ? 'svg' : 'webp'),
    is_show_category: 0,
    translation: [{name, meta_description: description}],
    ...options,
  };
}

/**
 * Shared by the categories for dishes, so that a bakery with a fitting cuisine is listed beside
 * the restaurants.
 */
const food: readonly VendorKind[] = ['restaurant', 'bakery'];

/**
 * Ids are fixed by hand because others refer to them: the banners use 202, 205 and 206, and
 * subcategories name 214 or 218 as their parent. An empty `kinds` list matches no vendor, so
 * Collections, Brands, Freight desk and Kitchens of the world have no vendors of their own. A
 * `cuisine` word has to occur in the vendor seeds exactly as written, or its category stays empty.
 */
export const categories: readonly Category[] = [
  category(
    201,
    'Restaurants',
    'Vendor',
    'fork-and-knife-with-plate pizza steaming-bowl',
    'tomato',
    ['restaurant'],
    'Kitchens near you',
  ),
  category(
    202,
    'Groceries',
    'Vendor',
    'basket leafy-green red-apple',
    'leaf',
    ['grocery'],
    'From the shelf to your shelf',
  ),
  category(203, 'Bakery & sweets', 'Vendor', 'croissant doughnut cupcake', 'peach', ['bakery'], 'Still warm'),
  category(
    204,
    'Pharmacy',
    'Vendor',
    'pill adhesive-bandage lotion-bottle',
    'mint',
    ['pharmacy'],
    'Care, delivered',
    {svg: true},
  ),
  category(205, 'Flowers', 'Vendor', 'bouquet tulip rose', 'rose', ['flowers'], 'For somebody, or for you'),
  category(
    206,
    'Dishes of the day',
    'Product',
    'shallow-pan-of-food green-salad',
    'lemon',
    food,
    'Cooked today, all over town',
  ),
  category(
    207,
    'Gifts & living',
    'Category',
    'wrapped-gift candle potted-plant',
    'lilac',
    ['gifts'],
    'Small things that make a home',
  ),
  category(
    208,
    'Home services',
    'On Demand Service',
    'broom toolbox light-bulb',
    'sky',
    ['household'],
    'Somebody who knows how',
  ),
  category(
    209,
    'Laundry',
    'Laundry',
    'basket t-shirt soap',
    'mint',
    ['laundry'],
    'Collected, washed, folded',
  ),
  category(
    210,
    'Pick & Drop',
    'Pickup/Delivery',
    'package motor-scooter',
    'sand',
    ['courier'],
    'Anything that fits on a bicycle',
    {warning_page_id: 2, template_type_id: 2},
  ),
  category(
    211,
    'Send a parcel',
    'Pickup/Delivery',
    'envelope package',
    'peach',
    ['courier'],
    'From door to door',
    {template_type_id: 1, cuisine: 'Courier'},
  ),
  category(
    212,
    'Collections',
    'Celebrity',
    'cook glowing-star',
    'rose',
    [],
    'What cooks order on their day off',
  ),
  category(213, 'Brands', 'Brand', 'label shopping-bags', 'lemon', [], 'Names we like'),
  category(
    214,
    'Market hall',
    'Subcategory',
    'convenience-store bread cheese-wedge',
    'leaf',
    ['grocery', 'bakery'],
    'Stall by stall',
  ),
  category(215, 'Ride', 'Pickup/Delivery', 'taxi', 'lemon', ['taxi'], 'There in minutes'),
  category(
    216,
    'Van & driver',
    'Pickup/Delivery',
    'delivery-truck package',
    'sky',
    ['taxi'],
    'For the sofa that does not fit',
  ),
  category(217, 'Freight desk', 'Dispatcher', 'articulated-lorry', 'slate', []),
  category(
    218,
    'Kitchens of the world',
    'Category',
    'world-map chopsticks taco',
    'sky',
    [],
    'One town, many tables',
  ),
  category(
    225,
    'Errands',
    'Pickup/Delivery',
    'bicycle shopping-bags',
    'leaf',
    ['courier'],
    'Fetched for you',
    {cuisine: 'Errands'},
  ),
  category(231, 'Fruit & vegetables', 'Product', 'red-apple carrot broccoli', 'leaf', ['grocery'], '', {
    parentId: 214,
    cuisine: 'Fruit',
  }),
  category(232, 'Bread', 'Product', 'bread baguette-bread', 'sand', ['bakery'], '', {
    parentId: 214,
    cuisine: 'Bread',
  }),
  category(233, 'Sweet things', 'Product', 'cupcake cookie', 'rose', ['bakery'], '', {
    parentId: 214,
    cuisine: 'Cakes',
  }),
  category(234, 'Cheese & deli', 'Product', 'cheese-wedge bacon', 'lemon', ['grocery'], '', {
    parentId: 214,
    cuisine: 'Cheese',
  }),
  category(241, 'Italian', 'Product', 'pizza spaghetti', 'tomato', food, '', {
    parentId: 218,
    cuisine: 'Pizza',
  }),
  category(242, 'Japanese', 'Product', 'sushi steaming-bowl', 'sky', food, '', {
    parentId: 218,
    cuisine: 'Japanese',
  }),
  category(243, 'Levant', 'Product', 'falafel stuffed-flatbread', 'leaf', food, '', {
    parentId: 218,
    cuisine: 'Mezze',
  }),
  category(244, 'Mexican', 'Product', 'taco burrito', 'peach', food, '', {parentId: 218, cuisine: 'Tacos'}),
];

/**
 * Both conditions must hold, and a category without a cuisine takes every vendor of its kinds. The
 * cuisine test is case-sensitive: 'Cakes' finds a bakery with 'Cakes, Pastries, Chocolate', but
 * 'cakes' would not.
 */
export const includesVendor = (category: Category, vendor: Vendor) =>
  category.kinds.includes(vendor.kind) && (!category.cuisine || vendor.cuisine.includes(category.cuisine));

/**
 * Selects by vendor, not by product. The category Bread therefore also returns the sandwiches of
 * Brot & Brunner, because that vendor's cuisine contains the word.
 */
export const categoryProducts = (
  category: Category,
  vendors: readonly Vendor[],
  products: readonly Product[],
) => {
  // Collecting the ids first means that the vendors are checked once, not again for each product.
  // The products keep their catalogue order.
  const ids = new Set(vendors.filter(vendor => includesVendor(category, vendor)).map(vendor => vendor.id));
  return products.filter(product => ids.has(product.vendorId));
};
