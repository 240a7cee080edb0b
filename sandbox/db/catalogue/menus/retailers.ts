/*
 * Seeds seven shops: two pharmacies, two florists and three that sell gifts. Two small helpers
 * turn prices into size tables, and everything else is written out by hand. The rows cover the
 * ways in which a product can vary, by size, by colour, by both with one combination missing, or
 * not at all. They also cover low stock and an item at zero stock that can still be ordered.
 * Vendors that give no layout get the flat product list, and of these seven just the first asks
 * for another one.
 */
import type {VendorSeed} from '../seedTypes';

/**
 * Takes the three prices in the order small, medium, large and labels them, so sizes(32, 45, 65)
 * becomes Small 32, Medium 45 and Large 65. All three parameters are numbers, so swapping two of
 * them compiles and merely puts the wrong price on a size. Small stays first because the first
 * size is the default, and its 32 matches the price in the row. The labels are part of the data: a
 * missing variant such as 'Large/White' refers to them letter by letter.
 */
const sizes = (small: number, medium: number, large: number) => ({Small: small, Medium: medium, Large: large});
/**
 * Gives every size the same price, for products where the size is a choice but not a surcharge:
 * clothes(79) becomes S 79, M 79 and L 79. The keys are short here and long in the helper above,
 * so the two are not interchangeable. A row that uses this one has to write its missing variant as
 * 'L/Sand', since 'Large/Sand' would name a size that the product does not have.
 */
const clothes = (price: number) => ({S: price, M: price, L: price});

/**
 * A product with sizes and colours stands for every pairing of the two, less its missing variant.
 * The linen shirt has three of each, which makes nine pairs, and 'L/Sand' takes one away to leave
 * eight. Colours are checked against the keys of COLOURS, so a new colour has to be added there
 * first, whereas the missing variant is an unchecked string. Brands are unchecked as well. Some of
 * them appear at more than one vendor, and only identical spelling keeps those products under the
 * same brand. Stock 0 together with backorder means sold out but still open to orders, as with the
 * olive tree.
 */
export const retailers: readonly VendorSeed[] = [
  {
    name: 'Salbei Apotheke',
    description: 'Good advice, and the things that go with it',
    kind: 'pharmacy',
    cuisine: 'Health, Skin care, Baby',
    address: ['Apothekergasse', 168],
    icons: 'lotion-bottle pill adhesive-bandage',
    tone: 'mint',
    rating: 4.7,
    deliveryFee: 3.5,
    layout: 'categories',
    menu: {
      'Cough & cold': [
        ['Sage lozenges', 5.9, 'candy herb', 'Sugar-free, soothing, not unpleasant', {tag: 'Vegan', featured: true}],
        ['Thyme cough syrup', 11.9, 'amphora honey-pot', 'For adults and children from six'],
        ['Tissues, soft', 2.9, 'roll-of-paper', 'Ten packs for one week of sneezing'],
      ],
      'First aid': [
        ['Plasters for everything', 4.9, 'adhesive-bandage', 'Forty, in the sizes that you need'],
        ['Digital thermometer', 14.5, 'thermometer', 'Ten seconds, one beep', {stock: 5}],
      ],
      'Skin care': [
        ['Hand cream with almond', 9.8, 'lotion-bottle peanuts', 'Absorbs before you reach for your phone', {brand: 'Fuchs & Seife', sizes: {'50 ml': 9.8, '150 ml': 21.5}, rating: 4.8}],
        ['Sun cream SPF 50', 18.9, 'lotion-bottle sun', 'No perfume, no white face', {brand: 'Fuchs & Seife'}],
      ],
      Baby: [
        ['Wet wipes without perfume', 4.5, 'sponge baby-bottle', 'Three packs of sixty', {brand: 'Little Otter'}],
        ['Baby bath', 7.9, 'bathtub bubbles', 'Mild enough for tears of other causes', {brand: 'Little Otter'}],
      ],
    },
  },
  {
    name: 'Limmat Apotheke',
    description: 'Open when it matters',
    kind: 'pharmacy',
    cuisine: 'Health, Vitamins',
    address: ['Bahnhofstrasse', 143],
    icons: 'pill stethoscope droplet',
    tone: 'sky',
    rating: 4.4,
    deliveryFee: 2.9,
    menu: {
      Vitamins: [
        ['Vitamin D drops', 12.9, 'droplet sun', 'For months without sky'],
        ['Magnesium sachets', 15.5, 'pill lemon', 'Thirty, lemon flavour'],
      ],
      Care: [['Toothpaste, mild mint', 4.9, 'toothbrush', 'For sensitive teeth', {brand: 'Klarwasser'}]],
    },
  },
  {
    name: 'Blütezeit',
    description: 'Bouquets tied while you wait, brought with their feet in water',
    kind: 'flowers',
    cuisine: 'Bouquets, Roses, Plants',
    address: ['Rosenweg', 172],
    icons: 'bouquet tulip rose',
    tone: 'rose',
    rating: 4.9,
    deliveryFee: 4.9,
    addons: {card: {max: 1, options: {'Blank card': 2.5, 'Card with your words': 4}}, vase: {max: 1, options: {'Clear glass': 14, 'Green glass': 18}}},
    menu: {
      Bouquets: [
        ['Bouquet of the season', 32, 'bouquet sunflower', 'Whatever the garden does best this week', {sizes: sizes(32, 45, 65), colours: ['Pink', 'White', 'Yellow'], missingVariant: 'Large/White', addons: ['card', 'vase'], featured: true, rating: 4.9}],
        ['Tulips by the armful', 24, 'tulip', 'Twenty stems that will lean towards the window', {colours: ['Red', 'Yellow', 'White', 'Pink'], addons: ['card', 'vase']}],
        ['One good rose', 6.5, 'rose', 'Long stem, no speech needed', {colours: ['Red', 'White']}],
      ],
      Plants: [
        ['Peace lily', 29, 'potted-plant white-flower', 'Forgives almost everything', {stock: 2}],
        ['Cactus', 9.5, 'cactus', 'Asks for nothing, gives a flower a year', {isNew: true}],
      ],
    },
  },
  {
    name: 'Wildwuchs',
    description: 'Plants for balconies, kitchens and dark corners',
    kind: 'flowers',
    cuisine: 'Plants, Herbs, Seeds',
    address: ['Waldrandweg', 148],
    icons: 'potted-plant seedling herb',
    tone: 'leaf',
    rating: 4.5,
    deliveryFee: 5.5,
    menu: {
      Herbs: [
        ['Pot of basil', 4.9, 'herb potted-plant', 'Bushy, for more than one plate of pasta'],
        ['Herb box', 19.5, 'seedling herb', 'Thyme, mint, chives and parsley in one wooden box', {isNew: true}],
      ],
      Trees: [['Small olive tree', 79, 'deciduous-tree olive', 'A metre tall and ten years old', {backorder: true, stock: 0}]],
    },
  },
  {
    name: 'Stube & Stoff',
    description: 'Linen, wool and other reasons to stay at home',
    kind: 'gifts',
    cuisine: 'Textiles, Candles, Home',
    address: ['Gerbergasse', 162],
    icons: 'couch-and-lamp candle yarn',
    tone: 'lilac',
    rating: 4.6,
    deliveryFee: 3.9,
    menu: {
      Textiles: [
        ['Linen shirt', 79, 't-shirt', 'Washed soft, cut wide', {sizes: clothes(79), colours: ['White', 'Blue', 'Sand'], missingVariant: 'L/Sand', featured: true}],
        ['Wool socks', 16.5, 'socks yarn', 'Knitted in the valley behind the lake', {colours: ['Red', 'Green', 'Black']}],
        ['Scarf for two seasons', 49, 'scarf', 'Light wool, long enough to share', {colours: ['Sand', 'Blue', 'Pink']}],
      ],
      'For the evening': [
        ['Beeswax candles', 12.5, 'candle honeybee', 'Four of them, eight hours each'],
        ['Reading lamp', 119, 'light-bulb books', 'One joint, one switch, warm light', {stock: 3}],
      ],
    },
  },
  {
    name: 'Papeterie Mondschein',
    description: 'Paper, ink and the patience to use them',
    kind: 'gifts',
    cuisine: 'Paper, Pens, Cards',
    address: ['Rathausgasse', 155],
    icons: 'notebook-with-decorative-cover fountain-pen envelope',
    tone: 'sky',
    rating: 4.7,
    menu: {
      Paper: [
        ['Notebook with blank pages', 14.9, 'notebook-with-decorative-cover pencil', 'Sewn, so that it lies flat', {colours: ['Blue', 'Green', 'Black'], brand: 'Papiermond', featured: true}],
        ['Letter set', 18.5, 'envelope fountain-pen', 'Ten sheets, ten envelopes, no excuse', {brand: 'Papiermond'}],
        ['Kraft paper A4 / 50 sheets', 9.5, 'page-facing-up', 'For lists and for wrapping small things', {sku: 'kraft A4/50', brand: 'Papiermond'}],
      ],
      Pens: [['Fountain pen', 39, 'fountain-pen black-nib', 'Writes at once, also after the holidays', {colours: ['Black', 'Red', 'Blue']}]],
    },
  },
  {
    name: 'Spielkiste',
    description: 'Toys that survive a childhood',
    kind: 'gifts',
    cuisine: 'Toys, Games, Books',
    address: ['Schulhausstrasse', 166],
    icons: 'teddy-bear puzzle-piece kite',
    tone: 'lemon',
    rating: 4.8,
    menu: {
      Toys: [
        ['Bear with a button nose', 34, 'teddy-bear', 'Washable. It will need it', {brand: 'Little Otter', rating: 4.9, isNew: true}],
        ['Kite', 27.5, 'kite wind-face', 'Flies from the first breath of wind', {colours: ['Red', 'Yellow']}],
      ],
      Games: [
        ['Puzzle, 500 pieces', 19.9, 'puzzle-piece', 'The old bridge at dusk. The sky takes longest'],
        ['Wooden chess', 59, 'chess-pawn', 'Maple and walnut, with felt feet', {stock: 1}],
      ],
    },
  },
];
