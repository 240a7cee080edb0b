/*
 * Turns a shop's draft into the vendor and product records that the catalogue serves. The vendor
 * and its menu headings come first, then the sets of extras, then one product per item, which
 * refers to both. Ids are worked out from the shop's number and the position in the draft, so
 * moving an entry changes ids. A draft that names an unknown extra, brand or chef throws while the
 * catalogue is being built.
 */
import {placeAt} from '../city';
import {drawn, iconRef, imageRef, ORIGIN, type Tone} from '../picture';
import {slugOf} from '../text';
import {TAGS, type Extras, type Item, type Shop, type TagName} from './draft';
import {brands, chefs} from './people';
import type {AddonSet, MenuCategory, Product, Vendor} from './records';
import {variants, variantSets} from './variants';

/** A shop's place in the list of shops gives its id, and all ids of its menu follow from that. */
export function buildShop(shop: Shop, id: number): {vendor: Vendor; products: Product[]} {
  const place = placeAt(...shop.at);
  const slug = slugOf(shop.name);
  const badge = shop.art.split(' ')[0]!;
  // The third heading of shop 2 gets 1000 + 200 + 2 = 1202; more than 100 headings would run into
  // the next shop's ids. A heading borrows the first icon of its first item, so it needs at least
  // one item.
  const menu = Object.keys(shop.menu).map((name, i): MenuCategory => ({
    id: 1000 + id * 100 + i,
    vendorId: id,
    name,
    slug: slugOf(name),
    art: shop.menu[name]![0]![2].split(' ')[0]!,
  }));
  // Defaults use ?? so that a zero counts as given: a fee of 0 becomes "0.00", an absent one
  // "2.50". Without modes of its own a shop delivers and offers takeaway, and a restaurant also
  // seats guests.
  const vendor: Vendor = {
    id,
    name: shop.name,
    slug,
    desc: shop.about,
    address: place.address,
    phone_no: `+41 44 555 ${String(id).padStart(2, '0')} 0${id % 10}`,
    email: `hello@${slug}.example`,
    banner: shop.bannerless
      ? {...drawn('shop', shop.art, shop.tone), image_path: ''}
      : drawn('shop', shop.art, shop.tone),
    image: drawn('logo', badge, shop.tone),
    logo: drawn('logo', badge, shop.tone),
    product_avg_average_rating: shop.rating ?? 0,
    categoriesList: shop.cuisine,
    is_show_category: shop.shows === 'headings' ? 1 : 0,
    is_show_products_with_category: shop.shows === 'menu' ? 1 : 0,
    vendor_templete_id: shop.shows === 'chips' ? 5 : 1,
    share_link: `${ORIGIN}/vendor/${slug}`,
    delivery_fee: (shop.fee ?? 2.5).toFixed(2),
    kind: shop.kind,
    cuisine: shop.cuisine,
    place,
    modes: shop.modes ?? [
      'delivery',
      'takeaway',
      ...(shop.kind === 'restaurant' ? ['dine_in' as const] : []),
    ],
    hours: shop.hours ?? [0, 24],
    takesPreorders: Boolean(shop.preorders),
    sellsAlone: Boolean(shop.alone),
    menu,
  };
  const extras = extrasOf(shop, id);
  // The items of all headings form one row, and the product's number counts along it: the first of
  // shop 3 is 30001. An item put in the middle shifts the ids of those after it, and a shop has
  // room for 9999.
  const items = menu.flatMap(category => shop.menu[category.name]!.map(item => ({category, item})));
  return {
    vendor,
    products: items.map(({category, item}, i) =>
      buildProduct(vendor, category, item, id * 10_000 + i + 1, extras),
    ),
  };
}

/** Nobody drinks from a plate. */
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
  [title, price, art, about, more = {}]: Item,
  id: number,
  extras: Record<string, AddonSet>,
): Product {
  const served = (kind === 'restaurant' || kind === 'bakery') && !DRINKS.includes(art.split(' ')[0]!);
  const service = kind === 'household' || kind === 'laundry';
  // As 7 and 8 have no common factor, eight ids in a row get eight different tones: 10001 gives
  // 70007 % 8 = 7, sand, and 10002 gives 6, lilac.
  const tone = TONES[(id * 7) % TONES.length]!;
  // The number starts again at 0001 in every shop, so the first twelve characters of the slug have
  // to tell shops apart.
  const sku = more.sku ?? `${slug.slice(0, 12)}-${String(id % 10_000).padStart(4, '0')}`;
  const sets = variantSets(more);
  // A rating of null stays null, for an article without one. An absent rating is worked out from
  // the id and lies between 3.8 and 4.9: for 10001, 370037 % 12 is 5, which gives "4.3". Stock is
  // compared with undefined, so a stock of 0 still counts as counted.
  return {
    id,
    sku,
    vendorId: category.vendorId,
    menuCategoryId: category.id,
    title,
    translation: [{title, body_html: `<p>${escaped(about)}.</p>`}],
    translation_description: about,
    variant: variants(id, sku, price, more, sets),
    variant_set: sets,
    add_on: (more.extras ?? []).map(group => extras[group] ?? missing(name, group)),
    media:
      more.picture === 'none'
        ? []
        : more.picture === 'broken'
          ? [{image: {path: imageRef('/broken.webp')}}]
          : pictures(served ? 'plate' : 'thing', art, tone),
    category: {category_detail: {type_id: service ? 8 : 1, translation: [{name: category.name}]}},
    averageRating: more.rating === null ? null : (more.rating ?? 3.8 + ((id * 37) % 12) / 10).toFixed(1),
    is_wishlist: 1,
    has_inventory: more.stock === undefined ? 0 : 1,
    sell_when_out_of_stock: more.backorder ? 1 : 0,
    batch_count: more.step ?? 1,
    minimum_order_count: more.min ?? 1,
    mode_of_service: more.scheduled ? 'schedule' : null,
    tags: more.tag ? [tagRecord(more.tag)] : [],
    brandId: more.brand ? named(brands, more.brand).id : null,
    chefId: more.chef ? named(chefs, more.chef).id : null,
    featured: Boolean(more.featured),
    isNew: Boolean(more.isNew),
  };
}

/** The dish as a whole, then each of its parts from near. */
function pictures(kind: 'plate' | 'thing', art: string, tone: Tone) {
  const icons = art.split(' ');
  // "pizza tomato basil" gives three views: all of it, "pizza", and "tomato basil", the last never
  // on a plate. A single icon gives one view.
  const views = [art, ...(icons.length > 1 ? [icons[0]!, icons.slice(1).join(' ')] : [])];
  return views.map((view, i) => ({image: {path: drawn(i === 2 ? 'thing' : kind, view, tone)}}));
}

function extrasOf(shop: Shop, vendorId: number): Record<string, AddonSet> {
  const record = ([title, {min = 0, max, options}]: [string, Extras], i: number): [string, AddonSet] => {
    // The first group of shop 2 is 201 and its third option 20103. Ids are thus unique across
    // shops as long as a shop has fewer than 100 groups and a group fewer than 100 options.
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
  return Object.fromEntries(Object.entries(shop.extras ?? {}).map(record));
}

function tagRecord(name: TagName) {
  // The id is the place in TAGS plus one, so Spicy is 3; a tag put in before others would renumber
  // them.
  const id = Object.keys(TAGS).indexOf(name) + 1;
  return {tag_id: id, tag: {id, translations: [{name}], icon: iconRef(TAGS[name])}};
}

function named<T extends {name: string}>(records: readonly T[], name: string): T {
  return records.find(r => r.name === name) ?? missing('the catalogue', name);
}

/** A slip in the drafts, found by the first start. */
function missing(where: string, what: string): never {
  throw new Error(`${where} knows no "${what}"`);
}

/**
 * The ampersand has to go first, or the one in a fresh &lt; would be escaped again.
 */
const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
