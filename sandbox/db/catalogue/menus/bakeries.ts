/*
 * Holds the bakeries as plain data in the shape that `buildVendor` expands into vendors and
 * products. Each menu item is a tuple of title, price, icons, description and optional attributes,
 * and the keys of `menu` become the category names in the order written. No code runs here apart
 * from the literals, so a misspelt chef or add-on group shows up only when the build looks for it
 * and throws. The order matters as well, since product ids count the items from the top of a
 * vendor's menu to its end.
 */
import type {VendorSeed} from '../seedTypes';

/**
 * An item's `addons` name groups of its own vendor, so 'candles' works in Zuckerwerk and nowhere
 * else. Butter croissant is the fourth item of its menu, so its id ends in 0004; an item added
 * above it would make that 0005, while one added at the end of the last category moves nothing.
 * `min` and `step` become the minimum order and the batch size, 6 and 6 for the poppy seed roll.
 * Descriptions have no final full stop because `buildProduct` appends one. A bakery without
 * `hours` is open from 0 to 24, unlike the one with [3, 4].
 */
export const bakeries: readonly VendorSeed[] = [
  {
    name: 'Brot & Brunner',
    description: 'Sourdough with a dark crust, out of the oven at six and at noon',
    kind: 'bakery',
    cuisine: 'Bread, Rolls, Sandwiches',
    address: ['Bäckerstrasse', 163],
    icons: 'bread baguette-bread pretzel',
    tone: 'sand',
    rating: 4.9,
    deliveryFee: 1.9,
    layout: 'menu',
    menu: {
      Loaves: [
        ['Country sourdough', 6.9, 'bread sheaf-of-rice', 'Wheat and rye, fermented for a day and a half', {sizes: {'500 g': 6.9, '1 kg': 11.9}, featured: true, rating: 4.9, tag: 'Vegan', chef: 'Otto Lindqvist'}],
        ['Walnut rye', 7.9, 'bread chestnut', 'Dense, dark and good for a week', {tag: 'Vegan', chef: 'Otto Lindqvist'}],
        ['Baguette', 3.5, 'baguette-bread', 'Best eaten on the way home', {stock: 12}],
      ],
      'Small things': [
        ['Butter croissant', 2.9, 'croissant butter', 'Twenty-seven layers', {min: 2, step: 2, rating: 4.8}],
        ['Pretzel', 2.5, 'pretzel salt', 'Soft belly, crisp arms'],
        ['Cinnamon knot', 3.9, 'doughnut', 'With cardamom, as it should be', {isNew: true, chef: 'Otto Lindqvist'}],
      ],
      Sandwiches: [
        ['Ham and pickles', 8.9, 'sandwich bacon cucumber', 'On a seeded roll, with grainy mustard'],
        ['Grilled vegetables and pesto', 8.5, 'sandwich bell-pepper', 'Courgette, peppers and basil pesto', {tag: 'Vegetarian'}],
      ],
    },
  },
  {
    name: 'Zuckerwerk',
    description: 'Cakes for birthdays and for Tuesdays',
    kind: 'bakery',
    cuisine: 'Cakes, Pastries, Chocolate',
    address: ['Theaterstrasse', 170],
    icons: 'shortcake cupcake birthday-cake',
    tone: 'rose',
    rating: 4.8,
    deliveryFee: 2.9,
    addons: {'a few words on it': {max: 1, options: {'Happy birthday': 3, 'Thank you': 3, 'Sorry': 3}}, candles: {max: 1, options: {'Ten candles': 2, Sparklers: 4}}},
    menu: {
      Cakes: [
        ['Strawberry cream cake', 42, 'shortcake strawberry', 'Light sponge, vanilla cream and a hill of strawberries', {sizes: {'For 8': 42, 'For 12': 58}, addons: ['a few words on it', 'candles'], featured: true, chef: 'Yara Haddad'}],
        ['Chocolate cake without flour', 45, 'birthday-cake chocolate-bar', 'Dark, flat and serious', {tag: 'Gluten-free', addons: ['a few words on it', 'candles'], rating: 4.9}],
        ['Carrot cake by the slice', 6.5, 'shortcake carrot', 'With cream cheese and roasted hazelnuts'],
      ],
      'Bite-sized': [
        ['Box of macarons', 18.5, 'cookie moon-cake', 'Twelve, in six flavours', {sizes: {'6 pieces': 9.9, '12 pieces': 18.5}}],
        ['Lemon cupcake', 4.9, 'cupcake lemon', 'With a heart of lemon curd', {min: 2}],
        ['Truffles', 14.5, 'chocolate-bar candy', 'Rolled by hand. Contains alcohol, barely', {stock: 4}],
      ],
    },
  },
  {
    name: 'Nuvola Gelato',
    description: 'Churned twice a day, scooped with conviction',
    kind: 'bakery',
    cuisine: 'Ice cream, Sorbet',
    address: ['Sonnenquai', 159],
    icons: 'ice-cream soft-ice-cream cherries',
    tone: 'lilac',
    rating: 4.8,
    deliveryFee: 2.5,
    addons: {'three flavours': {min: 1, max: 3, options: {Pistachio: 0.5, Stracciatella: 0, 'Dark chocolate': 0, Hazelnut: 0, 'Wild strawberry': 0, Lemon: 0, 'Salted caramel': 0.5}}},
    menu: {
      'By the tub': [
        ['Tub of ice cream', 9.9, 'ice-cream cherries', 'Choose up to three flavours. It travels in a cooled box', {sizes: {'500 ml': 9.9, '1 litre': 17.9}, addons: ['three flavours'], featured: true, rating: 4.9}],
        ['Sorbet of the day', 8.9, 'shaved-ice mango', 'Fruit, water, sugar. That is the list', {tag: 'Vegan'}],
      ],
      Extras: [
        ['Waffle cones', 4.5, 'waffle', 'Six of them, rolled this morning'],
        ['Hot fudge', 3.9, 'jar chocolate-bar', 'Warm it gently'],
      ],
    },
  },
  {
    name: 'Three O’Clock Rolls',
    description: 'Rolls for the night shift, sold from three to four in the morning',
    kind: 'bakery',
    cuisine: 'Bread, Rolls',
    address: ['Zollstrasse', 149],
    icons: 'bagel bread hot-beverage',
    tone: 'slate',
    rating: 4.3,
    hours: [3, 4],
    menu: {
      Rolls: [
        ['Warm bagel with butter', 3.9, 'bagel butter', 'Handed out through the window'],
        ['Poppy seed roll', 1.9, 'bread', 'Half a dozen fits into a coat pocket', {min: 6, step: 6}],
      ],
    },
  },
];
