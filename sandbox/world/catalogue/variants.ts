/*
 * Works out the sizes and colours of an article and the variants that can be bought. variantSets
 * comes first, since variants takes its sets to note which options make up each variant. Option
 * ids come from a list of titles that lives as long as the module.
 */
import {COLOURS, type More} from './draft';
import type {ProductVariant, VariantSet} from './records';

const SIZE = 1;
const COLOUR = 2;
/** Options are shared by all articles, so that a filter finds a size or colour across shops. */
const optionTitles: string[] = [];

function optionId(type: number, title: string): number {
  const known = optionTitles.indexOf(title);
  // A title keeps its place once it is known: the fourth title is 1003 as a size and 2003 as a
  // colour. push returns the new length, hence the minus one.
  return type * 1000 + (known >= 0 ? known : optionTitles.push(title) - 1);
}

export function variantSets(more: More): VariantSet[] {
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
  const {sizes, colours} = more;
  return [
    ...(sizes ? [set(SIZE, 'Size', Object.keys(sizes), () => '')] : []),
    ...(colours ? [set(COLOUR, 'Colour', colours, name => COLOURS[name])] : []),
  ];
}

export function variants(
  productId: number,
  sku: string,
  price: number,
  more: More,
  sets: VariantSet[],
): ProductVariant[] {
  // With sizes, their prices replace the article's own. Without sizes or colours an empty name
  // stands in, so there is still one variant, and it matches no option.
  const sizes = Object.entries(more.sizes ?? {'': price});
  const colours: readonly string[] = more.colours ?? [''];
  const made = sizes
    .flatMap(([size, amount]) => colours.map(colour => ({size, colour, amount})))
    .filter(({size, colour}) => `${size}/${colour}` !== more.lacks);
  // Numbering follows the filter and so has no gaps. Small and Large in White and Red, lacking
  // "Large/White", give 00, 01 and 02; the first keeps the article's sku and the others end in -2
  // and -3.
  return made.map(({size, colour, amount}, i) => ({
    id: productId * 100 + i,
    sku: i === 0 ? sku : `${sku}-${i + 1}`,
    price: amount.toFixed(2),
    multiplier: 1,
    quantity: more.uncounted ? 0 : (more.stock ?? 100),
    options: sets.flatMap(set =>
      set.options.filter(o => o.title === size || o.title === colour).map(o => o.id),
    ),
  }));
}
