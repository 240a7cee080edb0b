/*
 * Picks the home page banners for a tenant and turns them into the records that the app receives.
 * The tenant's preferences select a list of poster names with optional targets, and
 * `tenantBanners` adds ids, images and redirect fields.
 */
import {generatedImage, imageRef, type ImageRef} from '../imageRef';
import {posters, type PosterName} from '../posters';
import type {Tenant} from '../tenants';
import {categories, type Category} from './categories';

type Banner = {
  id: number;
  /** The back end sends the image either directly or nested under `path`. */
  image: ImageRef | {path: ImageRef};
  redirect_to: 'Vendor' | 'Category' | null;
  redirect_id: number | null;
  redirect_name: string | null;
  category: Category | null;
  is_show_category: 0 | 1;
};

type Target = readonly [to: 'Vendor' | 'Category', id: number, name: string];

/**
 * Ids and names are repeated by hand, so keep them in step with the vendor seeds and `categories`.
 */
const marketplaceBanners: readonly [PosterName, Target?][] = [
  ['pizza-night', ['Vendor', 1, 'Forno Pepe']],
  ['fresh-market', ['Category', 202, 'Groceries']],
  ['flowers', ['Category', 205, 'Flowers']],
  ['hungry', ['Category', 206, 'Dishes of the day']],
];
const taxiBanners: readonly [PosterName, Target?][] = [['ride'], ['van']];

function bannerSeeds({preferences}: Tenant) {
  // Tested before the business type, so a laundry with style 4 gets the taxi banners too.
  if (preferences.home_page_style === 4) return taxiBanners;
  return preferences.business_type === 'laundry' ? [] : marketplaceBanners;
}

export function tenantBanners(tenant: Tenant): Banner[] {
  // Poster texts are English, so tenants with another primary language get images without text.
  const image = (name: PosterName) =>
    tenant.languages[0] === 'en'
      ? imageRef(`/poster/${name}.webp`)
      : generatedImage('shop', posters[name].icons.join(' '), posters[name].tone);
  // The first and third banners nest their image under `path`, the second and fourth send it
  // directly, so both shapes occur.
  return bannerSeeds(tenant).map(([name, target], i) => ({
    id: i + 1,
    image: i % 2 ? image(name) : {path: image(name)},
    redirect_to: target?.[0] ?? null,
    redirect_id: target?.[1] ?? null,
    redirect_name: target?.[2] ?? null,
    category: target?.[0] === 'Category' ? categories.find(c => c.id === target[1])! : null,
    is_show_category: 0,
  }));
}
