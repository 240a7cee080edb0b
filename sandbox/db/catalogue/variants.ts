/*
 * Turns a product seed's size and colour attributes into option sets and the concrete variants a
 * customer can buy. Call `variantSets` first, because `variants` takes its option ids from those
 * sets. The ids come from one title list that grows across products, so they depend on the order
 * in which products are built.
 */
import {COLOURS, type ProductAttributes} from './seedTypes';
import type {ProductVariant, VariantSet} from './types';

const SIZE = 1;
const COLOUR = 2;
/** Option ids are shared by all products, so that a filter finds a size or colour across vendors. */
const optionTitles: string[] = [];

function optionId(type: number, title: string): number {
  const index = optionTitles.indexOf(title);
  // `push` returns the new length, so a new title gets the last index. If Red is the second title
  // seen, its colour id is 2001.
  return type * 1000 + (index >= 0 ? index : optionTitles.push(title) - 1);
}

export function variantSets(attributes: ProductAttributes): VariantSet[] {
  const set = <Name extends string>(
    type: 1 | 2,
    title: string,
    names: readonly Name[],
    hexacode: (name: Name) => string,
  ): VariantSet => ({
    variant_type_id: type,
    title,
    type,
    options: names.map(name => ({
      id: optionId(type, name),
      title: name,
      hexacode: hexacode(name),
      variant_id: type,
    })),
  });
  const {sizes, colours} = attributes;
  return [
    ...(sizes ? [set(SIZE, 'Size', Object.keys(sizes), () => '')] : []),
    ...(colours ? [set(COLOUR, 'Colour', colours, name => COLOURS[name])] : []),
  ];
}

export function variants(
  productId: number,
  sku: string,
  price: number,
  attributes: ProductAttributes,
  sets: VariantSet[],
): ProductVariant[] {
  // Sizes bring their own prices, and `price` applies only when there are none.
  const sizes = Object.entries(attributes.sizes ?? {'': price});
  const colours: readonly string[] = attributes.colours ?? [''];
  const combinations = sizes
    .flatMap(([size, amount]) => colours.map(colour => ({size, colour, amount})))
    .filter(({size, colour}) => `${size}/${colour}` !== attributes.missingVariant);
  return combinations.map(({size, colour, amount}, i) => ({
    id: productId * 100 + i,
    sku: i === 0 ? sku : `${sku}-${i + 1}`,
    price: amount.toFixed(2),
    multiplier: 1,
    quantity: attributes.untrackedStock ? 0 : (attributes.stock ?? 100),
    options: sets.flatMap(set =>
      set.options.filter(o => o.title === size || o.title === colour).map(o => o.id),
    ),
  }));
}
