/*
 * Makes a shop with a very long menu out of a small table. Each heading's row supplies kinds,
 * icons, a starting price and perhaps a brand, and shelf combines them with manners and packs by
 * counting. Nothing is random, so every start yields the same articles in the same order, which
 * keeps their ids stable.
 */
import type {Item, Shop} from '../draft';

/** Each heading: what there is, what it looks like, where prices begin, and whose brand stands on some of it. */
const SHELVES: Record<string, readonly [kinds: readonly string[], art: string, price: number, brand?: string]> = {
  Fruit: [['apples', 'pears', 'plums', 'grapes', 'kiwis', 'oranges', 'mangoes', 'peaches', 'cherries', 'melons'], 'red-apple pear grapes kiwi-fruit tangerine mango peach cherries melon banana', 2.4],
  Vegetables: [['carrots', 'tomatoes', 'peppers', 'courgettes', 'onions', 'potatoes', 'mushrooms', 'aubergines', 'broccoli', 'sweetcorn'], 'carrot tomato bell-pepper cucumber onion potato brown-mushroom eggplant broccoli ear-of-corn', 1.9],
  'Milk & eggs': [['milk', 'yoghurt', 'butter', 'cream', 'eggs', 'quark', 'kefir', 'mozzarella', 'cheddar', 'feta'], 'glass-of-milk bowl-with-spoon butter custard egg cheese-wedge', 1.6, 'Morgenkuh'],
  Bread: [['rolls', 'toast', 'crispbread', 'baguettes', 'bagels', 'flatbread', 'pretzels', 'croissants', 'rye bread', 'wraps'], 'bread baguette-bread bagel flatbread pretzel croissant', 2.2, 'Sternkorn'],
  'Pasta & rice': [['spaghetti', 'penne', 'basmati rice', 'risotto rice', 'couscous', 'noodles', 'gnocchi', 'bulgur', 'lentils', 'chickpeas'], 'spaghetti cooked-rice beans sheaf-of-rice', 1.8, 'Oat & Aunt'],
  Drinks: [['mineral water', 'apple juice', 'orange juice', 'iced tea', 'lemonade', 'cola', 'tonic', 'ginger beer', 'coffee', 'green tea'], 'droplet beverage-box cup-with-straw tropical-drink tumbler-glass hot-beverage teacup-without-handle', 1.5, 'Klarwasser'],
  Sweets: [['chocolate', 'biscuits', 'liquorice', 'fruit gums', 'waffles', 'nougat', 'caramels', 'marzipan', 'popcorn', 'ice cream'], 'chocolate-bar cookie candy lollipop waffle popcorn ice-cream', 2.1, 'Sternkorn'],
  'At home': [['soap', 'sponges', 'candles', 'batteries', 'light bulbs', 'kitchen paper', 'shampoo', 'toothbrushes', 'matches', 'bin bags'], 'soap sponge candle battery light-bulb roll-of-paper lotion-bottle toothbrush', 2.9, 'Fuchs & Seife'],
};

const MANNERS = ['Organic', 'Local', 'Everyday', 'Extra fine', 'Grandpa’s', 'Mountain', 'Lakeside', 'Sunday', 'Little', 'Big', 'Classic', 'Wild', 'Golden', 'Early', 'Late-harvest'];
/**
 * The first pack is never written in a title. A heading needs at least six kinds: with five, 5 ×
 * 15 × 3 = 225 combinations would run out before 250 articles.
 */
const PACKS = ['single', 'twin pack', 'family pack'];

/** Ten kinds in fifteen manners and a few packs: 250 articles under each of eight headings. */
function shelf(heading: string): Item[] {
  const [kinds, art, price, brand] = SHELVES[heading]!;
  const icons = art.split(' ');
  return Array.from({length: 250}, (_, i): Item => {
    // The kind changes with every article, the manner after each round of kinds, the pack after
    // each round of manners. Under Fruit, i = 163 gives kind 3, manner 16 % 15 = 1 and pack 1:
    // "Local grapes, twin pack".
    const kind = i % kinds.length;
    const manner = MANNERS[Math.floor(i / kinds.length) % MANNERS.length]!;
    const pack = Math.floor(i / kinds.length / MANNERS.length);
    // For that article the price is 2.4 + 0.9 + 0.4 + 2.4 = 6.1. The i % 7 makes prices differ
    // between manners of one kind.
    const cost = price + kind * 0.3 + (i % 7) * 0.2 + pack * 2.4;
    // Rounding to one decimal removes the remains of adding fractions. Only Classic articles bear
    // the brand, ten under a heading, and the brand must be one that the catalogue knows. Where
    // the row names none, brand is undefined and the product gets no brand.
    return [`${manner} ${kinds[kind]}${pack ? `, ${PACKS[pack]}` : ''}`, Math.round(cost * 10) / 10, icons[kind % icons.length]!, `${heading}, shelf ${kind + 1}`, manner === 'Classic' ? {brand} : undefined];
  });
}

/**
 * Its 2000 articles fit into the 9999 numbers that a shop has.
 */
export const warehouse: Shop = {
  name: 'Stadtlager',
  about: 'Two thousand things under one roof, all on one list',
  kind: 'grocery',
  cuisine: 'Groceries, Household, Everything',
  at: ['Hafenstrasse', 149],
  art: 'shopping-cart canned-food red-apple',
  tone: 'slate',
  rating: 4.2,
  fee: 3.9,
  shows: 'chips',
  menu: Object.fromEntries(Object.keys(SHELVES).map(heading => [heading, shelf(heading)])),
};
