/*
 * Holds the grocery vendors as seed data, in the same tuple form as the other menus. Prices are
 * written out, except for goods sold by weight, whose `sizes` come from `byWeight`. The words in
 * `cuisine` do more than describe a shop: they decide which subcategories of the market hall list
 * it. Marktkorb appears under fruit and Käsehöhle under cheese, while Rundum 24 matches neither
 * word and is found only through the categories that take any grocery.
 */
import type {VendorSeed} from '../seedTypes';

/**
 * Derives three sizes from the price of a kilo: half of it for 500 g, the same for 1 kg and 1.9
 * times for 2 kg, which makes the large bag 5 % cheaper per kilo. Rounding before the division by
 * 10 leaves one decimal. Apples at 4.2 give 21 / 10 = 2.1, then 4.2, then 79.8 rounded to 80, so
 * 8. The items that use it repeat the kilo price as their own price, so change both numbers
 * together.
 */
const byWeight = (pricePerKg: number) => ({'500 g': Math.round(pricePerKg * 5) / 10, '1 kg': pricePerKg, '2 kg': Math.round(pricePerKg * 19) / 10});

/**
 * A `brand` must match a name in `brands` letter for letter, as 'Fuchs & Seife' does, or the build
 * throws. `stock` switches inventory on: the strawberries start with 8 and the watermelon with 0,
 * which makes it the sold-out example, as it has no `backorder`. Items without `stock` are not
 * tracked. Only Marktkorb sets a `layout`, so the other shops get 0 for both category flags and
 * the template 1. Traubenblick Cellar alone sets `singleVendorOnly`, in line with its description,
 * which says that its wine travels alone.
 */
export const groceries: readonly VendorSeed[] = [
  {
    name: 'Marktkorb',
    description: 'What the farmers brought this morning',
    kind: 'grocery',
    cuisine: 'Fruit, Vegetables, Eggs',
    address: ['Marktgasse', 181],
    icons: 'basket red-apple carrot',
    tone: 'leaf',
    rating: 4.7,
    deliveryFee: 2.9,
    layout: 'categories',
    menu: {
      Fruit: [
        ['Gala apples', 4.2, 'red-apple green-apple', 'From the orchard above the lake', {sizes: byWeight(4.2), featured: true, tag: 'Vegan'}],
        ['Strawberries', 5.9, 'strawberry', 'Small, dark and picked at dawn', {stock: 8, rating: 4.9}],
        ['Bananas', 2.9, 'banana', 'Six or so, still a little green'],
        ['Lemons with leaves', 3.5, 'lemon lime', 'Unwaxed, so use the peel too'],
        ['Watermelon', 6.5, 'watermelon melon', 'One whole melon. Knock first', {stock: 0}],
      ],
      Vegetables: [
        ['Carrots with their greens', 3.2, 'carrot leafy-green', 'The greens make a fine pesto', {sizes: byWeight(3.2)}],
        ['Vine tomatoes', 4.9, 'tomato', 'They smell as they should', {sizes: byWeight(4.9), rating: 4.8}],
        ['Broccoli', 3.9, 'broccoli', 'One tight head'],
        ['New potatoes', 2.9, 'potato', 'Scrub, do not peel', {sizes: byWeight(2.9)}],
        ['Bag for a week of soups', 14.9, 'onion carrot garlic', 'Carrots, leeks, celeriac, onions and a note with three recipes', {isNew: true}],
      ],
      'Eggs & honey': [
        ['Free-range eggs', 5.4, 'egg nest-with-eggs', 'Six or ten, from hens with names', {sizes: {'6 eggs': 3.6, '10 eggs': 5.4}}],
        ['Blossom honey', 11.5, 'honey-pot honeybee', 'From the roofs of the University Hill'],
      ],
    },
  },
  {
    name: 'Käsehöhle',
    description: 'Forty cheeses and somebody who knows them by name',
    kind: 'grocery',
    cuisine: 'Cheese, Deli, Olives',
    address: ['Apothekergasse', 157],
    icons: 'cheese-wedge bacon olive',
    tone: 'lemon',
    rating: 4.8,
    deliveryFee: 3.5,
    menu: {
      Cheese: [
        ['Mountain cheese, 18 months', 12.9, 'cheese-wedge', 'Crumbly, nutty, with little crystals', {sizes: {'250 g': 12.9, '500 g': 24.5}, featured: true}],
        ['Soft goat cheese', 7.9, 'cheese-wedge goat', 'Rolled in ash, mild inside'],
        ['Fondue mix for four', 26.5, 'fondue cheese-wedge', 'Grated, with instructions and courage'],
      ],
      Deli: [
        ['Air-dried beef', 13.9, 'bacon cut-of-meat', 'Cut so thin that you can read through it'],
        ['Marinated olives', 6.5, 'olive lemon', 'With orange peel and fennel', {tag: 'Vegan'}],
      ],
    },
  },
  {
    name: 'Rundum 24',
    description: 'The corner shop that never sleeps',
    kind: 'grocery',
    cuisine: 'Snacks, Drinks, Household',
    address: ['Bahnhofstrasse', 166],
    icons: 'convenience-store popcorn beverage-box',
    tone: 'sky',
    rating: 4.1,
    deliveryFee: 1.5,
    menu: {
      Drinks: [
        ['Sparkling water', 1.9, 'droplet bubbles', 'A litre of it', {brand: 'Klarwasser', min: 2, step: 2}],
        ['Oat drink', 3.2, 'glass-of-milk sheaf-of-rice', 'Foams well', {brand: 'Oat & Aunt'}],
        ['Whole milk', 2.1, 'glass-of-milk cow-face', 'A litre, from grazing cows', {brand: 'Morgenkuh', rating: 4.7}],
        ['Coffee beans', 13.9, 'hot-beverage bear', 'Dark roast with a soft growl', {brand: 'Brummbär Coffee', sizes: {'250 g': 13.9, '1 kg': 46}}],
      ],
      Snacks: [
        ['Salted popcorn', 2.9, 'popcorn salt', 'For films and for arguments'],
        ['Dark chocolate', 3.5, 'chocolate-bar', '70 %, with sea salt', {brand: 'Sternkorn'}],
        ['Muesli with berries', 6.9, 'bowl-with-spoon blueberries', 'Crunchy until the last spoon', {brand: 'Sternkorn'}],
        ['Natural yoghurt', 2.4, 'bowl-with-spoon glass-of-milk', 'Thick enough to stand in', {brand: 'Morgenkuh'}],
      ],
      Household: [
        ['Toilet paper', 7.9, 'roll-of-paper', 'Nine rolls of relief'],
        ['Dish soap', 3.9, 'lotion-bottle sponge', 'Smells of green apples', {brand: 'Fuchs & Seife'}],
        ['Batteries AA', 8.5, 'battery', 'Eight, because it is never four'],
      ],
    },
  },
  {
    name: 'Traubenblick Cellar',
    description: 'Wine from slopes you can see from the shop. Travels alone: we check your age at the door',
    kind: 'grocery',
    cuisine: 'Wine, Beer, Spirits',
    address: ['Rebbergstrasse', 164],
    icons: 'wine-glass grapes bottle-with-popping-cork',
    tone: 'rose',
    rating: 4.6,
    deliveryFee: 5.9,
    singleVendorOnly: true,
    menu: {
      Wine: [
        ['Pinot Noir from the lake', 19.5, 'wine-glass grapes', 'Light, cherry-red, happy with a roast chicken', {sizes: {'One bottle': 19.5, 'Case of six': 108}}],
        ['Chasselas', 16.5, 'wine-glass green-apple', 'For fondue and for sunsets'],
        ['Sparkling rosé', 24.9, 'bottle-with-popping-cork rose', 'Dry, pink and loud'],
      ],
      Beer: [['Amber ale', 4.2, 'beer-mug', 'Brewed two streets away', {min: 4, step: 4}]],
    },
  },
];
