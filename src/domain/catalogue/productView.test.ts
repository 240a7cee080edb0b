import type {Product} from './product';
import {mediaPicture, productView} from './productView';
import {ratingText} from './rating';
import {isVendorOpen, minutesRange, vendorPicture} from './vendorView';

const euro = {id: 1, symbol: '€', iso_code: 'EUR'};
const priced = (variant: object): Partial<Product> => ({variant: [variant as never]});

test.each([
  ['the multiplier turns it into the chosen currency', priced({price: '1234.5', multiplier: 2}), '€2,469.00'],
  ['a price without a multiplier holds as it is', priced({price: 3}), '€3.00'],
  ['no variant shows none', {variant: []}, ''],
  ['an empty price is none, not 0', priced({price: null, multiplier: 1}), ''],
  ['a text that is no price shows none', priced({price: 'free', multiplier: 1}), ''],
])('price: %s', (_, product, price) => {
  expect(productView(product, euro).price).toBe(price);
});

test('a record with nothing in it can be shown', () => {
  expect(productView({}, undefined)).toMatchObject({
    title: '',
    vendor: '',
    category: '',
    hasHeart: false,
    isWished: false,
  });
});

test('a picture is found in both forms of a medium', () => {
  const picture = {image_fit: 'https://pictures/', image_path: '/a.jpg'};
  expect(mediaPicture({image: {path: picture}})).toEqual(picture);
  expect(mediaPicture({image: picture})).toEqual(picture);
  expect(mediaPicture({image: null})).toBeUndefined();
});

test.each([
  [4, '4.0'],
  ['3.6667', '3.7'],
  ['0.00', '0.0'],
  [0, undefined],
  ['', undefined],
  [null, undefined],
  ['new', undefined],
])('the rating %p reads %p', (rating, text) => {
  expect(ratingText(rating)).toBe(text);
});

test.each([
  ['closed', {is_vendor_closed: 1}, false],
  ['closed, but with times to book', {is_vendor_closed: 1, show_slot: true}, true],
  ['closed as text', {is_vendor_closed: '1', show_slot: '0'}, false],
  ['nothing said', {}, true],
])('a shop that is %s takes orders: %s', (_, vendor, open) => {
  expect(isVendorOpen(vendor)).toBe(open);
});

test.each([
  [23, '20-25'],
  ['25', '25-30'],
  [0, ''],
  [null, ''],
])('%p minutes are promised as %p', (minutes, range) => {
  expect(minutesRange(minutes)).toBe(range);
});

test('a banner without a path borrows that of the other picture', () => {
  const vendor = {
    banner: {proxy_url: 'a/', image_path: ''},
    image: {proxy_url: 'b/', image_path: '/shop.jpg'},
  };
  expect(vendorPicture(vendor)).toMatchObject({proxy_url: 'a/', image_path: '/shop.jpg'});
});
