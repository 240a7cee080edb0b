import type {Product, VariantSet} from './records';

export type Filter = {
  variants: number[];
  options: number[];
  brands: number[];
  order_type: string;
  range: string;
};

/** The app's slider ends here; whoever leaves it there means no limit. */
const NO_LIMIT = 50_000;

const price = (product: Product) => Number(product.variant[0]!.price);
const rating = (product: Product) => Number(product.averageRating ?? 0);
const sold = (product: Product) => (product.id * 7919) % 1000;

const ORDERS: Record<string, (a: Product, b: Product) => number> = {
  low_to_high: (a, b) => price(a) - price(b),
  high_to_low: (a, b) => price(b) - price(a),
  popularity: (a, b) => rating(b) - rating(a),
  most_purchased: (a, b) => sold(b) - sold(a),
  // Some lists of the app spell it so.
  most_purcahsed: (a, b) => sold(b) - sold(a),
};

/** Any of the options chosen in one set will do, but every set with a choice must agree. */
export function filtered(products: readonly Product[], filter: Filter, rate: number): Product[] {
  const [min = 0, max = NO_LIMIT] = filter.range.split(';').map(Number);
  const wanted = new Map<number, number[]>();
  filter.variants.forEach((type, i) => wanted.set(type, [...(wanted.get(type) ?? []), filter.options[i]!]));
  const fits = (product: Product) => {
    const shown = price(product) * rate;
    return (
      shown >= min &&
      (max >= NO_LIMIT || shown <= max) &&
      (!filter.brands.length || filter.brands.includes(product.brandId ?? 0)) &&
      (!wanted.size ||
        product.variant.some(variant =>
          [...wanted.values()].every(options => options.some(o => variant.options.includes(o))),
        ))
    );
  };
  const found = products.filter(fits);
  const order = ORDERS[filter.order_type];
  return order ? found.sort(order) : found;
}

/** The sets by which these products can be filtered, each with all options that occur. */
export function filtersOf(products: readonly Product[]): VariantSet[] {
  const sets = new Map<number, VariantSet>();
  for (const set of products.flatMap(product => product.variant_set)) {
    const known = sets.get(set.variant_type_id)?.options ?? [];
    const fresh = set.options.filter(option => !known.some(k => k.id === option.id));
    sets.set(set.variant_type_id, {...set, options: [...known, ...fresh]});
  }
  return [...sets.values()];
}
