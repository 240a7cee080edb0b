/*
 * Seeds two vendors, one offering goods under the kind 'gifts' and one offering services under
 * 'household'. Every product carries the same brand and chef, either by taking the shared
 * attributes object as it is or by spreading it into a larger one. The hand-written rows differ in
 * minimum, step, stock, sizes, add-ons and booking, while the scented rows are generated as the
 * module loads and follow in a section of their own.
 */
import type {ProductSeed, VendorSeed} from '../seedTypes';

// One brand and one celebrity span both vendors, so that their lists hold every kind of product.
const listed = {brand: 'Hausfreund', chef: 'Otto Lindqvist'} as const;

/**
 * Array order is menu order. Each entry yields one soap and one candle, so a ninth scent would add
 * two products.
 */
const SCENTS = ['Lemon', 'Pine', 'Lavender', 'Rose', 'Mint', 'Cedar', 'Orange', 'Fig'];
/**
 * A call with 'soap' and 4.5 returns eight rows, 'Lemon soap' to 'Fig soap', all at 4.5 and all
 * holding the same attributes object, not copies. The ProductSeed return type makes each literal a
 * tuple; without it the rows would be inferred as arrays of mixed values.
 */
const scented = (name: string, price: number, icons: string, description: string) =>
  SCENTS.map((scent): ProductSeed => [`${scent} ${name}`, price, icons, description, listed]);

/**
 * Add-on titles and missing variants are plain strings to the compiler, so 'bristles' and
 * 'L/White' must be kept in step with the vendor's add-on sets and the row's own sizes and colours
 * by hand. Where a row has sizes, its price repeats the first of them, such as 24 for S.
 */
export const housekeeping: readonly VendorSeed[] = [
  {
    name: 'Besenkammer',
    description: 'Everything for the cupboard under the stairs',
    kind: 'gifts',
    cuisine: 'Household, Candles',
    address: ['Werftweg', 155],
    icons: 'bucket soap candle',
    tone: 'mint',
    rating: 4.5,
    addons: {bristles: {min: 1, max: 2, options: {Horsehair: 3, Coconut: 1.5, Bamboo: 2}}},
    menu: {
      Tools: [
        ['Dustpan', 9.5, 'broom', 'Enamelled steel with a rubber lip', listed],
        ['Hand brush', 12, 'broom bucket', 'Beech wood, with the bristles you choose', {...listed, addons: ['bristles']}],
        ['Apron', 24, 'lab-coat', 'Heavy linen with two pockets', {...listed, sizes: {S: 24, L: 28}, colours: ['White', 'Blue'], missingVariant: 'L/White'}],
        ['Dishcloth', 2.5, 'sponge', 'Woven cotton, from three', {...listed, min: 3}],
        ['Rubber glove', 1.9, 'gloves', 'Left or right, in twos', {...listed, step: 2, min: 0}],
        ['Clothes peg', 0.4, 'paperclip', 'In sixes', {...listed, step: 6, min: 6}],
        ['Tea light', 0.3, 'candle', 'Six more with every step', {...listed, step: 6, min: 0}],
        ['Zinc bucket', 18, 'bucket', 'Only a few are left', {...listed, stock: 3}],
        ['Feather duster', 16, 'feather', 'Back next month', {...listed, stock: 0}],
        ['Washboard', 22, 'basket', 'Made when you order it', {...listed, stock: 0, backorder: true}],
        ['Soda crystals', 3.2, 'salt', 'From the big barrel', {...listed, untrackedStock: true, image: 'none'}],
      ],
      Scents: [
        ...scented('soap', 4.5, 'soap bubbles', 'A bar of 100 g'),
        ...scented('candle', 11, 'candle', 'Burns for thirty hours'),
      ],
    },
  },
  {
    name: 'Glanzwerk',
    description: 'We come with ladders, buckets and time',
    kind: 'household',
    cuisine: 'Carpets, Gardens',
    address: ['Hochstrasse', 153],
    icons: 'sponge potted-plant bubbles',
    tone: 'lilac',
    rating: 4.6,
    modes: ['delivery'],
    deliveryFee: 0,
    layout: ['menu', 'categories'],
    addons: {treatment: {max: 2, options: {'Stain guard': 15, 'Fresh scent': 5}}},
    menu: {
      Indoors: [
        ['Carpet cleaning', 45, 'sponge bubbles', 'Dry again by the evening', {...listed, scheduled: true, sizes: {'Up to 6 m²': 45, 'Up to 15 m²': 80}, addons: ['treatment']}],
        ['Sofa cleaning', 70, 'couch-and-lamp', 'We ring you to find a time', {...listed, addons: ['treatment']}],
      ],
      Outdoors: [['Lawn mowing', 40, 'seedling', 'Edges included', {...listed, scheduled: true}]],
      Advice: [['Call with a gardener', 15, 'potted-plant', 'Twenty minutes, whenever you ring', listed]],
    },
  },
];
