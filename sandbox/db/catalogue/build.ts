/*
 * Expands compact vendor seeds into full vendor and product records. `buildVendor` makes the menu
 * and the vendor first, then the add-on sets, and hands them to `buildProduct` for each menu item.
 * Add-on groups, brands and chefs are given by name in the seeds and resolved here; an unknown
 * name throws, so a typo stops the build. Ids, tones and fallback ratings are computed from
 * positions, so unchanged seeds give the same values on each start.
 */
import {placeAt} from '../city';
import {generatedImage, iconRef, imageRef, ORIGIN, type Tone} from '../imageRef';
import {escapeHtml, slugify} from '../text';
import {TAGS, type AddonSetSeed, type ProductSeed, type VendorSeed, type TagName} from './seedTypes';
import {brands, chefs} from './brandsAndChefs';
import type {AddonSet, MenuCategory, Product, Vendor} from './types';
import {variants, variantSets} from './variants';

/** Builds a vendor and its products from a seed. Menu, product and add-on ids are derived from `id`. */
export function buildVendor(seed: VendorSeed, id: number): {vendor: Vendor; products: Product[]} {
  const place = placeAt(...seed.address);
  const slug = slugify(seed.name);
  // A seed's layout may be missing, one name or a list. Wrapping and flattening gives an array in
  // each case, and a missing layout matches none of the checks below.
  const layouts = [seed.layout].flat();
  const badge = seed.icons.split(' ')[0]!;
  // The second category of vendor 3 gets the id 1000 + 300 + 1 = 1301, which leaves room for 100
  // categories per vendor. A category borrows the first icon of its first item, so it needs at
  // least one item.
  const menu = Object.keys(seed.menu).map((name, i): MenuCategory => ({
    id: 1000 + id * 100 + i,
    vendorId: id,
    name,
    slug: slugify(name),
    icons: seed.menu[name]![0]![2].split(' ')[0]!,
  }));
  const vendor: Vendor = {
    id,
    name: seed.name,
    slug,
    desc: seed.description,
    address: place.address,
    phone_no: `+41 44 555 ${String(id).padStart(2, '0')} 0${id % 10}`,
    email: `hello@${slug}.example`,
    banner: seed.noBanner
      ? {...generatedImage('shop', seed.icons, seed.tone), image_path: ''}
      : generatedImage('shop', seed.icons, seed.tone),
    image: generatedImage('logo', badge, seed.tone),
    logo: generatedImage('logo', badge, seed.tone),
    product_avg_average_rating: seed.rating ?? 0,
    categoriesList: seed.cuisine,
    is_show_category: layouts.includes('categories') ? 1 : 0,
    is_show_products_with_category: layouts.includes('menu') ? 1 : 0,
    vendor_templete_id: layouts.includes('chips') ? 5 : 1,
    share_link: `${ORIGIN}/vendor/${slug}`,
    delivery_fee: (seed.deliveryFee ?? 2.5).toFixed(2),
    kind: seed.kind,
    cuisine: seed.cuisine,
    place,
    modes: seed.modes ?? [
      'delivery',
      'takeaway',
      ...(seed.kind === 'restaurant' ? ['dine_in' as const] : []),
    ],
    hours: seed.hours ?? [0, 24],
    takesPreorders: Boolean(seed.takesPreorders),
    singleVendorOnly: Boolean(seed.singleVendorOnly),
    menu,
  };
  const addons = buildAddonSets(seed, id);
  // Flattened before numbering, so that the index runs through the whole menu instead of
  // restarting in each category. The third item of vendor 2 thus becomes product 20003.
  const items = menu.flatMap(category => seed.menu[category.name]!.map(item => ({category, item})));
  return {
    vendor,
    products: items.map(({category, item}, i) =>
      buildProduct(vendor, category, item, id * 10_000 + i + 1, addons),
    ),
  };
}

/** Icons that are not rendered on a plate. */
const DRINKS = [
  'beverage-box',
  'cup-with-straw',
  'glass-of-milk',
  'hot-beverage',
  'sake',
  'teacup-without-handle',
  'teapot',
  'tropical-drink',
  'tumbler-glass',
  'jar',
];

const TONES: readonly Tone[] = ['peach', 'mint', 'lemon', 'sky', 'rose', 'leaf', 'lilac', 'sand'];

function buildProduct(
  {name, slug, kind}: Vendor,
  category: MenuCategory,
  [title, price, icons, description, attributes = {}]: ProductSeed,
  id: number,
  addons: Record<string, AddonSet>,
): Product {
  // The first icon alone decides: 'jar chocolate-bar' from a bakery counts as a drink and gets no
  // plate.
  const onPlate = (kind === 'restaurant' || kind === 'bakery') && !DRINKS.includes(icons.split(' ')[0]!);
  const isService = kind === 'household' || kind === 'laundry';
  // 7 and 8 share no factor, so eight consecutive products get eight different tones. Product
  // 10001 gives 70007 % 8 = 7, 'sand', and the next one gives 6, 'lilac'.
  const tone = TONES[(id * 7) % TONES.length]!;
  // The number drops the vendor's part of the id, so the slug keeps vendors apart. Slugs must
  // differ within their first twelve characters, unless the seeds set their own `sku`.
  const sku = attributes.sku ?? `${slug.slice(0, 12)}-${String(id % 10_000).padStart(4, '0')}`;
  const sets = variantSets(attributes);
  // A rating of null stays null, while a missing one falls between 3.8 and 4.9: product 10001
  // gives 370037 % 12 = 5, so "4.3". A stock of 0 still sets `has_inventory`, because only an
  // undefined stock means that none is tracked.
  return {
    id,
    sku,
    vendorId: category.vendorId,
    menuCategoryId: category.id,
    title,
    translation: [{title, body_html: `<p>${escapeHtml(description)}.</p>`}],
    translation_description: description,
    variant: variants(id, sku, price, attributes, sets),
    variant_set: sets,
    add_on: (attributes.addons ?? []).map(group => addons[group] ?? throwNotFound(name, group)),
    media:
      attributes.image === 'none'
        ? []
        : attributes.image === 'broken'
          ? [{image: {path: imageRef('/broken.webp')}}]
          : productImages(onPlate ? 'plate' : 'thing', icons, tone),
    category: {category_detail: {type_id: isService ? 8 : 1, translation: [{name: category.name}]}},
    averageRating:
      attributes.rating === null ? null : (attributes.rating ?? 3.8 + ((id * 37) % 12) / 10).toFixed(1),
    is_wishlist: 1,
    has_inventory: attributes.stock === undefined ? 0 : 1,
    sell_when_out_of_stock: attributes.backorder ? 1 : 0,
    batch_count: attributes.step ?? 1,
    minimum_order_count: attributes.min ?? 1,
    mode_of_service: attributes.scheduled ? 'schedule' : null,
    tags: attributes.tag ? [buildTag(attributes.tag)] : [],
    brandId: attributes.brand ? findByName(brands, attributes.brand).id : null,
    chefId: attributes.chef ? findByName(chefs, attributes.chef).id : null,
    featured: Boolean(attributes.featured),
    isNew: Boolean(attributes.isNew),
  };
}

/** Returns an image with all icons and, if there are several, two close-ups. */
function productImages(kind: 'plate' | 'thing', icons: string, tone: Tone) {
  const names = icons.split(' ');
  // 'bread chestnut' gives three views: both icons, 'bread' and 'chestnut'. The last is never put
  // on a plate.
  const views = [icons, ...(names.length > 1 ? [names[0]!, names.slice(1).join(' ')] : [])];
  return views.map((view, i) => ({image: {path: generatedImage(i === 2 ? 'thing' : kind, view, tone)}}));
}

function buildAddonSets(seed: VendorSeed, vendorId: number): Record<string, AddonSet> {
  const buildSet = (
    [title, {min = 0, max, options}]: [string, AddonSetSeed],
    i: number,
  ): [string, AddonSet] => {
    // Vendor 2's first set is 201 and that set's third option is 20103. Sets are keyed by title,
    // which is how `buildProduct` finds the groups that an item names.
    const addon_id = vendorId * 100 + i + 1;
    const setoptions = Object.entries(options).map(([name, price], k) => ({
      id: addon_id * 100 + k + 1,
      addon_id,
      title: name,
      price: price.toFixed(2),
      multiplier: 1,
    }));
    return [title, {addon_id, title, min_select: min, max_select: max, setoptions}];
  };
  return Object.fromEntries(Object.entries(seed.addons ?? {}).map(buildSet));
}

function buildTag(name: TagName) {
  // Tag ids are positions in `TAGS`, so reordering it changes them.
  const id = Object.keys(TAGS).indexOf(name) + 1;
  return {tag_id: id, tag: {id, translations: [{name}], icon: iconRef(TAGS[name])}};
}

function findByName<T extends {name: string}>(records: readonly T[], name: string): T {
  return records.find(r => r.name === name) ?? throwNotFound('the catalogue', name);
}

/** Reports a mistake in the seed data when the sandbox starts. */
function throwNotFound(source: string, name: string): never {
  // Returning `never` lets callers put this call after `??` and keep a result type without
  // undefined.
  throw new Error(`"${name}" not found in ${source}`);
}
