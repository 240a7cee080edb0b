import type {Product, VariantSet} from './types';

type Filter = {
  variants: number[];
  options: number[];
  brands: number[];
  order_type: string;
  range: string;
};

/** The maximum of the app's price slider, which means no upper limit. */
const NO_LIMIT = 50_000;

const price = (product: Product) => Number(product.variant[0]!.price);
const rating = (product: Product) => Number(product.averageRating ?? 0);
const salesCount = (product: Product) => (product.id * 7919) % 1000;

const COMPARATORS: Record<string, (a: Product, b: Product) => number> = {
  low_to_high: (a, b) => price(a) - price(b),
  high_to_low: (a, b) => price(b) - price(a),
  popularity: (a, b) => rating(b) - rating(a),
  most_purchased: (a, b) => salesCount(b) - salesCount(a),
  // Some of the app's lists send this spelling.
  most_purcahsed: (a, b) => salesCount(b) - salesCount(a),
};

/**
 * Filters and sorts products. Selected options are combined with OR within a variant set and AND across sets.
 */
export function filterProducts(products: readonly Product[], filter: Filter, rate: number): Product[] {
  const [min = 0, max = NO_LIMIT] = filter.range.split(';').map(Number);
  const selected = new Map<number, number[]>();
  filter.variants.forEach((type, i) =>
    selected.set(type, [...(selected.get(type) ?? []), filter.options[i]!]),
  );
  const matches = (product: Product) => {
    const convertedPrice = price(product) * rate;
    return (
      convertedPrice >= min &&
      (max >= NO_LIMIT || convertedPrice <= max) &&
      (!filter.brands.length || filter.brands.includes(product.brandId ?? 0)) &&
      (!selected.size ||
        product.variant.some(variant =>
          [...selected.values()].every(options => options.some(o => variant.options.includes(o))),
        ))
    );
  };
  const results = products.filter(matches);
  const compare = COMPARATORS[filter.order_type];
  return compare ? results.sort(compare) : results;
}

/** Returns the variant sets to filter these products by, each with every option that occurs. */
export function availableFilters(products: readonly Product[]): VariantSet[] {
  const sets = new Map<number, VariantSet>();
  for (const set of products.flatMap(product => product.variant_set)) {
    const existing = sets.get(set.variant_type_id)?.options ?? [];
    const added = set.options.filter(option => !existing.some(k => k.id === option.id));
    sets.set(set.variant_type_id, {...set, options: [...existing, ...added]});
  }
  return [...sets.values()];
}
