/*
 * Builds the records of all shops once and answers lookups in them by id or sku. Vendors and
 * products are made anew with each catalogue, while categories, brands and chefs are the same
 * lists each time. Lookups walk the lists in order, return the first match and give undefined when
 * there is none.
 */
import {buildShop} from './catalogue/build';
import {categories} from './catalogue/categories';
import {brands, chefs} from './catalogue/people';
import type {AddonOption, AddonSet, Product, ProductVariant} from './catalogue/records';
import {shops} from './catalogue/shops';
import type {Catalogue, World} from './records';

export type {Product, ProductVariant, Vendor} from './catalogue/records';

export function createCatalogue(): Catalogue {
  // Ids start at 1, so the first shop's articles begin at 10001.
  const built = shops.map((shop, i) => buildShop(shop, i + 1));
  return {
    vendors: built.map(b => b.vendor),
    products: built.flatMap(b => b.products),
    categories,
    brands,
    chefs,
  };
}

/**
 * An id may come as text: "12" finds 12, and text that is no number becomes NaN, which equals no
 * id.
 */
const byId = <T extends {id: number}>(records: readonly T[], id: number | string): T | undefined =>
  records.find(r => r.id === Number(id));

export const vendorOf = (world: World, id: number | string) => byId(world.catalogue.vendors, id);
export const productOf = (world: World, id: number | string) => byId(world.catalogue.products, id);
export const categoryOf = (world: World, id: number | string) => byId(world.catalogue.categories, id);

export function variantBySku(
  world: World,
  sku: string,
): {product: Product; variant: ProductVariant} | undefined {
  for (const product of world.catalogue.products) {
    const variant = product.variant.find(v => v.sku === sku);
    if (variant) return {product, variant};
  }
  return undefined;
}

/**
 * Articles of one shop that name the same group share one set object, so the first hit is as good
 * as a later one. Whether a certain product offers the set is for the caller to check.
 */
export function addonOption(world: World, id: number): {set: AddonSet; option: AddonOption} | undefined {
  for (const product of world.catalogue.products) {
    for (const set of product.add_on) {
      const option = set.setoptions.find(o => o.id === id);
      if (option) return {set, option};
    }
  }
  return undefined;
}

/** What a cart line says of the variant: "Size: Large". */
export const variantChoice = (product: Product, variant: ProductVariant): {title: string; option: string}[] =>
  product.variant_set.flatMap(set =>
    set.options.filter(o => variant.options.includes(o.id)).map(o => ({title: set.title, option: o.title})),
  );
