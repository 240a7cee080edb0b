import type {Product} from '@/domain/catalogue/product';
import {productTitle} from '@/domain/catalogue/productView';
import {foldText} from '@/utils/text';

export type Section = {id: number; title: string; products: readonly Product[]};
type MenuTag = {id: number; name: string};
type MenuFilter = {query: string; tagIds: readonly number[]};

/** The heading of a section. `index` is its position in the list of rows. */
export type Heading = {type: 'heading'; key: string; title: string; count: number; index: number};
export type MenuRow = Heading | {type: 'product'; key: string; product: Product};

/** Returns the tags that the menu's products carry, in order of first appearance. */
export function buildProductTags(sections: readonly Section[]): MenuTag[] {
  const tags = new Map<number, MenuTag>();
  for (const {tag_id, tag} of sections.flatMap(({products}) => products.flatMap(({tags}) => tags ?? []))) {
    const id = Number(tag_id);
    if (!tags.has(id)) tags.set(id, {id, name: tag?.translations?.[0]?.name ?? ''});
  }
  return [...tags.values()];
}

/** Flattens the menu into the rows that pass the filter. A section keeps its heading even without matches. */
export function menuRows(sections: readonly Section[], {query, tagIds}: MenuFilter): MenuRow[] {
  const text = foldText(query.trim());
  // The first tag is the one that the row shows.
  const matches = (product: Product) =>
    (!text || foldText(productTitle(product)).includes(text)) &&
    (!tagIds.length || tagIds.includes(Number(product.tags?.[0]?.tag_id)));
  const rows: MenuRow[] = [];
  for (const {id, title, products} of sections) {
    const shown = products.filter(matches);
    rows.push({type: 'heading', key: `${id}`, title, count: shown.length, index: rows.length});
    for (const product of shown) rows.push({type: 'product', key: `${id}/${product.id}`, product});
  }
  return rows;
}

export const flatRows = (products: readonly Product[]): MenuRow[] =>
  products.map((product, index) => ({type: 'product', key: `${index}/${product.id}`, product}));
