/*
 * Generates one large grocery vendor from a small table, giving 8 sections of 250 products, or
 * 2000 in all. For each section, the position of a product alone decides its name, price, icon and
 * shelf, with no randomness, so every load yields the same catalogue in the same order. All of it
 * is built once, when the module is first imported.
 */
import type {ProductSeed, VendorSeed} from '../seedTypes';

/** Per menu section: product names, icons, starting price, and the brand of some of the products. */
const SECTIONS: Record<string, readonly [names: readonly string[], iconNames: string, price: number, brand?: string]> = {
  Fruit: [['apples', 'pears', 'plums', 'grapes', 'kiwis', 'oranges', 'mangoes', 'peaches', 'cherries', 'melons'], 'red-apple pear grapes kiwi-fruit tangerine mango peach cherries melon banana', 2.4],
  Vegetables: [['carrots', 'tomatoes', 'peppers', 'courgettes', 'onions', 'potatoes', 'mushrooms', 'aubergines', 'broccoli', 'sweetcorn'], 'carrot tomato bell-pepper cucumber onion potato brown-mushroom eggplant broccoli ear-of-corn', 1.9],
  'Milk & eggs': [['milk', 'yoghurt', 'butter', 'cream', 'eggs', 'quark', 'kefir', 'mozzarella', 'cheddar', 'feta'], 'glass-of-milk bowl-with-spoon butter custard egg cheese-wedge', 1.6, 'Morgenkuh'],
  Bread: [['rolls', 'toast', 'crispbread', 'baguettes', 'bagels', 'flatbread', 'pretzels', 'croissants', 'rye bread', 'wraps'], 'bread baguette-bread bagel flatbread pretzel croissant', 2.2, 'Sternkorn'],
  'Pasta & rice': [['spaghetti', 'penne', 'basmati rice', 'risotto rice', 'couscous', 'noodles', 'gnocchi', 'bulgur', 'lentils', 'chickpeas'], 'spaghetti cooked-rice beans sheaf-of-rice', 1.8, 'Oat & Aunt'],
  Drinks: [['mineral water', 'apple juice', 'orange juice', 'iced tea', 'lemonade', 'cola', 'tonic', 'ginger beer', 'coffee', 'green tea'], 'droplet beverage-box cup-with-straw tropical-drink tumbler-glass hot-beverage teacup-without-handle', 1.5, 'Klarwasser'],
  Sweets: [['chocolate', 'biscuits', 'liquorice', 'fruit gums', 'waffles', 'nougat', 'caramels', 'marzipan', 'popcorn', 'ice cream'], 'chocolate-bar cookie candy lollipop waffle popcorn ice-cream', 2.1, 'Sternkorn'],
  'At home': [['soap', 'sponges', 'candles', 'batteries', 'light bulbs', 'kitchen paper', 'shampoo', 'toothbrushes', 'matches', 'bin bags'], 'soap sponge candle battery light-bulb roll-of-paper lotion-bottle toothbrush', 2.9, 'Fuchs & Seife'],
};

const ADJECTIVES = ['Organic', 'Local', 'Everyday', 'Extra fine', 'Grandpa’s', 'Mountain', 'Lakeside', 'Sunday', 'Little', 'Big', 'Classic', 'Wild', 'Golden', 'Early', 'Late-harvest'];
const PACKS = ['single', 'twin pack', 'family pack'];

/** Combines 10 names, 15 adjectives and pack sizes into the 250 products of one section. */
function sectionProducts(section: string): ProductSeed[] {
  // The section must be a key of SECTIONS, as it is when it comes from Object.keys below; any
  // other string would fail on this destructuring.
  const [names, iconNames, price, brand] = SECTIONS[section]!;
  const icons = iconNames.split(' ');
  return Array.from({length: 250}, (_, i): ProductSeed => {
    const nameIndex = i % names.length;
    // The name changes with every product and the adjective after every ten, so products 0 to 149
    // use up all 150 pairs.
    const adjective = ADJECTIVES[Math.floor(i / names.length) % ADJECTIVES.length]!;
    // Becomes 1 from product 150 on, where the pairs start again; the pack suffix is what keeps
    // the names unique.
    const pack = Math.floor(i / names.length / ADJECTIVES.length);
    // Fruit product 163 is 'Local grapes, twin pack': 2.4 + 3 × 0.3 + 2 × 0.2 + 2.4 = 6.1.
    const cost = price + nameIndex * 0.3 + (i % 7) * 0.2 + pack * 2.4;
    // Rounding to one decimal removes binary remainders, as 3 × 0.3 gives 0.8999999999999999.
    // Icons wrap round where a section has fewer than ten. Only the ten 'Classic' products of a
    // section carry its brand, which is undefined for fruit and vegetables.
    return [`${adjective} ${names[nameIndex]}${pack ? `, ${PACKS[pack]}` : ''}`, Math.round(cost * 10) / 10, icons[nameIndex % icons.length]!, `${section}, shelf ${nameIndex + 1}`, adjective === 'Classic' ? {brand} : undefined];
  });
}

export const warehouse: VendorSeed = {
  name: 'Stadtlager',
  description: 'Two thousand things under one roof, all on one list',
  kind: 'grocery',
  cuisine: 'Groceries, Household, Everything',
  address: ['Hafenstrasse', 149],
  icons: 'shopping-cart canned-food red-apple',
  tone: 'slate',
  rating: 4.2,
  deliveryFee: 3.9,
  layout: ['chips', 'menu'],
  menu: Object.fromEntries(Object.keys(SECTIONS).map(section => [section, sectionProducts(section)])),
};
