/*
 * Holds two fixed lists of home page banners and picks one by the tenant's home page style. A
 * banner may lead to a vendor, to a category or nowhere.
 */
import {imageRef, type ImageRef} from '../picture';
import type {Tenant} from '../tenants';
import {categories} from './categories';

type Banner = {
  id: number;
  /** Both forms are in use. */
  image: ImageRef | {path: ImageRef};
  redirect_to: 'Vendor' | 'Category' | null;
  redirect_id: number | null;
  redirect_name: string | null;
  category: unknown;
  is_show_category: 0 | 1;
};

/**
 * Odd ids wrap the picture in a path and even ids send it bare, so both forms occur in each list.
 * Only a banner for a category carries that category's record: banner 2 gets number 202, banner 1
 * gets null.
 */
const banner = (id: number, picture: string, redirect_to: Banner['redirect_to'], redirect_id: number | null, redirect_name: string | null): Banner => ({
  id,
  image: id % 2 ? {path: imageRef(`/banner/${picture}.webp`)} : imageRef(`/banner/${picture}.webp`),
  redirect_to,
  redirect_id,
  redirect_name,
  category: redirect_to === 'Category' ? categories.find(c => c.id === redirect_id) : null,
  is_show_category: 0,
});

const all: readonly Banner[] = [
  banner(1, 'pizza-night', 'Vendor', 1, 'Forno Pepe'),
  banner(2, 'fresh-market', 'Category', 202, 'Groceries'),
  banner(3, 'flowers', 'Category', 205, 'Flowers'),
  banner(4, 'first-order', null, null, null),
];
const rides: readonly Banner[] = [banner(5, 'ride', null, null, null), banner(6, 'van', null, null, null)];

export const bannersOf = (tenant: Tenant): readonly Banner[] => (tenant.preferences.home_page_style === 4 ? rides : all);
