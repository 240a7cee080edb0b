/*
 * Provides the products, vendors and image references that the example pages show. The samples
 * differ on purpose in text length, field types and missing fields, so a card meets several shapes
 * of data. They are built once, when the module loads, and shared by the pages, so they must not
 * be mutated.
 */
import {buildSettings} from '@/config';
import type {Product} from '@/domain/catalogue/product';
import type {Vendor} from '@/domain/catalogue/vendor';
import type {ImageRef} from '@/domain/image';
import {launch} from '@/platform/launch';

/** Returns a reference to an image that the sandbox generates. */
export const sampleImage = (path: string): ImageRef => {
  // `??` falls back to the back end when `origin` is null or undefined, but not when it is empty.
  // The constants below keep the prefix that was in force when they were built.
  const prefix = `${launch.origin ?? buildSettings.backEnd}/img/`;
  return {image_fit: prefix, proxy_url: prefix, image_path: path};
};

/**
 * Price and rating are strings here and numbers in `longTitleProduct`, and the image sits under
 * `path` here but directly in `image` there.
 */
export const noodles: Partial<Product> = {
  id: 1,
  translation: [{title: 'Ramen with soft egg'}],
  translation_description:
    'Noodles in a miso broth that simmered overnight, with a soft egg, corn and spring onions.',
  media: [{image: {path: sampleImage('/plate/steaming-bowl+egg/tomato.webp')}}],
  variant: [{id: 1, sku: 'ramen', price: '12.5', multiplier: 1}],
  category: {category_detail: {translation: [{name: 'Noodles'}]}},
  vendor: {id: 1, name: 'Lantern Kitchen'},
  averageRating: '4.6',
  is_wishlist: 1,
  inwishlist: {product_id: 1},
};

/**
 * The spread comes first so that the fields after it win. Vendor and category are the same objects
 * as in `noodles`.
 */
export const longTitleProduct: Partial<Product> = {
  ...noodles,
  id: 2,
  translation: [{title: 'Slow-roasted aubergine with pomegranate, mint and toasted almonds'}],
  translation_description: 'For two.',
  media: [{image: sampleImage('/plate/eggplant+herb/lilac.webp')}],
  variant: [{id: 2, sku: 'aubergine', price: 1234.5, multiplier: 2}],
  averageRating: 4,
  inwishlist: null,
};

/** Has almost no optional fields, and an image that fails to load. */
export const minimalProduct: Partial<Product> = {
  id: 3,
  translation: [{title: 'Water'}],
  media: [{image: sampleImage('/broken.webp')}],
  variant: [{id: 3, sku: 'water', price: 2, multiplier: 1}],
};

export const openVendor: Partial<Vendor> = {
  id: 1,
  name: 'Lantern Kitchen',
  desc: 'Broth, noodles and dumplings, made by hand behind the counter since the morning.',
  banner: sampleImage('/shop/steaming-bowl+dumpling+chopsticks/tomato.webp'),
  product_avg_average_rating: 4.6,
  categoriesList: 'Noodles, Dumplings, Soups',
  lineOfSightDistance: '1.2 km',
  timeofLineOfSightDistance: 23,
};

/**
 * Keeps the categories and distance of `openVendor`, but has no description and a rating of 0.
 */
export const closedVendor: Partial<Vendor> = {
  ...openVendor,
  id: 2,
  name: 'The Little Bakery at the Corner of the Market',
  desc: null,
  banner: sampleImage('/shop/bread+croissant+baguette-bread/sand.webp'),
  is_vendor_closed: 1,
  product_avg_average_rating: 0,
};
