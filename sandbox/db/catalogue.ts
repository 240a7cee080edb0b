/*
 * Builds the sandbox's catalogue from the vendor seeds and looks up records in it.
 * `createCatalogue` joins the products of all vendors into one flat list, and the finders scan the
 * lists of the `Database` they are given, returning undefined when nothing matches.
 */
import {buildVendor} from './catalogue/build';
import {categories} from './catalogue/categories';
import {brands, chefs} from './catalogue/brandsAndChefs';
import type {AddonOption, AddonSet, Product, ProductVariant} from './catalogue/types';
import {vendorSeeds} from './catalogue/vendorSeeds';
import type {Catalogue, Database} from './types';

export type {Product, ProductVariant, Vendor} from './catalogue/types';

export function createCatalogue(): Catalogue {
  // Vendor ids are positions in `vendorSeeds`, counted from 1. Moving or inserting a seed
  // renumbers the vendors behind it, while a banner that names vendor 1 by number does not follow.
  const built = vendorSeeds.map((seed, i) => buildVendor(seed, i + 1));
  return {
    vendors: built.map(b => b.vendor),
    products: built.flatMap(b => b.products),
    categories,
    brands,
    chefs,
  };
}

/**
 * Converts the id, so "12" and 12 find the same record. Text that is not a number becomes NaN,
 * which equals no id.
 */
const byId = <T extends {id: number}>(records: readonly T[], id: number | string): T | undefined =>
  records.find(r => r.id === Number(id));

export const findVendor = (db: Database, id: number | string) => byId(db.catalogue.vendors, id);
export const findProduct = (db: Database, id: number | string) => byId(db.catalogue.products, id);
export const findCategory = (db: Database, id: number | string) => byId(db.catalogue.categories, id);

export function variantBySku(
  db: Database,
  sku: string,
): {product: Product; variant: ProductVariant} | undefined {
  for (const product of db.catalogue.products) {
    const variant = product.variant.find(v => v.sku === sku);
    if (variant) return {product, variant};
  }
  return undefined;
}

export function findAddonOption(db: Database, id: number): {set: AddonSet; option: AddonOption} | undefined {
  for (const product of db.catalogue.products) {
    for (const set of product.add_on) {
      // Products of one vendor share their set objects, so stopping at the first product that
      // offers the option loses nothing.
      const option = set.setoptions.find(o => o.id === id);
      if (option) return {set, option};
    }
  }
  return undefined;
}

/** Returns a variant's options as a cart line shows them, e.g. "Size: Large". */
export const variantOptions = (
  product: Product,
  variant: ProductVariant,
): {title: string; option: string}[] =>
  product.variant_set.flatMap(set =>
    set.options.filter(o => variant.options.includes(o.id)).map(o => ({title: set.title, option: o.title})),
  );
