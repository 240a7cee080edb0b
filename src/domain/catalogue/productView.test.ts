/*
 * Runs the catalogue's display helpers over tables of input and expected text or flags. The cases
 * mix numbers, numeric strings, null and empty values, because the helpers accept all of these and
 * must turn the unusable ones into an empty string, undefined or a default.
 */
import type {Product} from './product';
import {mediaImage, productView} from './productView';
import {ratingText} from './rating';
import {isVendorOpen, minutesRange, vendorImage} from './vendorView';

const euro = {id: 1, symbol: '€', iso_code: 'EUR'};
/**
 * The cast lets a case list just the variant fields that affect the price.
 */
const priced = (variant: object): Partial<Product> => ({variant: [variant as never]});

// The first case is 1234.5 × 2 = 2469. An empty multiplier converts to 0, which falls back to 1.
// Number(null) is 0 as well, so a null price must be rejected before conversion or it would be
// shown as a zero amount.
test.each([
  [
    'the multiplier converts it to the selected currency',
    priced({price: '1234.5', multiplier: 2}),
    '€2,469.00',
  ],
  ['a price without a multiplier is unchanged', priced({price: 3}), '€3.00'],
  ['unchanged for an empty multiplier', priced({price: '3', multiplier: ''}), '€3.00'],
  ['empty without a variant', {variant: []}, ''],
  ['empty, not 0, for a null price', priced({price: null, multiplier: 1}), ''],
  ['empty for a non-numeric price', priced({price: 'free', multiplier: 1}), ''],
])('price: %s', (_, product, price) => {
  expect(productView(product, euro).price).toBe(price);
});

test('an empty product gets default values', () => {
  expect(productView({}, undefined)).toMatchObject({
    title: '',
    vendor: '',
    category: '',
    canWishlist: false,
    isInWishlist: false,
  });
});

test('finds the image in both media formats', () => {
  const image = {image_fit: 'https://pictures/', image_path: '/a.jpg'};
  expect(mediaImage({image: {path: image}})).toEqual(image);
  expect(mediaImage({image})).toEqual(image);
  expect(mediaImage({image: null})).toBeUndefined();
});

// Empty and null ratings convert to 0 and 'new' to NaN. None of these is greater than 0, so they
// count as unrated.
test.each([
  [4, '4.0'],
  ['3.6667', '3.7'],
  ['0.00', undefined],
  [0, undefined],
  ['', undefined],
  [null, undefined],
  ['new', undefined],
])('formats the rating %p as %p', (rating, text) => {
  expect(ratingText(rating)).toBe(text);
});

// The string '0' is truthy in JavaScript, so string flags need their own case. A set show_slot
// outweighs is_vendor_closed.
test.each([
  ['closed', {is_vendor_closed: 1}, false],
  ['closed, but with bookable slots', {is_vendor_closed: 1, show_slot: true}, true],
  ['closed, with flags as strings', {is_vendor_closed: '1', show_slot: '0'}, false],
  ['missing both flags', {}, true],
])('a vendor that is %s', (_, vendor, open) => {
  expect(isVendorOpen(vendor)).toBe(open);
});

// 23 rounds down to 20, while 25 already starts the next range.
test.each([
  [23, '20-25'],
  ['25', '25-30'],
  [0, ''],
  [null, ''],
])('%p minutes are shown as %p', (minutes, range) => {
  expect(minutesRange(minutes)).toBe(range);
});

// The merge works per field: the banner keeps its own proxy_url, and just its empty path is filled
// in.
test('a banner without a path uses the path of the vendor image', () => {
  const vendor = {
    banner: {proxy_url: 'a/', image_path: ''},
    image: {proxy_url: 'b/', image_path: '/shop.jpg'},
  };
  expect(vendorImage(vendor)).toMatchObject({proxy_url: 'a/', image_path: '/shop.jpg'});
});

// A null path falls through to the check for a direct image_path, which is absent here. The other
// two items each lack one half of the URL.
test.each([{path: null}, {path: {image_fit: 'a/', image_path: ''}}, {image_fit: '', image_path: '/a.jpg'}])(
  'the media item %j has no image',
  image => expect(mediaImage({image})).toBeUndefined(),
);
