/*
 * Maps screen names to functions that return the matching component when they are called.
 */
import {BrandProducts2, CelebrityProduct2} from './collection/CollectionMenu';
import {ProductList3} from './list/ProductList3';

export const menuScreens = {
  ProductList3: () => ProductList3,
  BrandProducts2: () => BrandProducts2,
  CelebrityProduct2: () => CelebrityProduct2,
};
