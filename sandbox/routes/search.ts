/*
 * Searches the catalogue by keyword, either everywhere or within one category, vendor or brand,
 * with one handler for all four paths. The handler splits the keyword into normalized words and
 * builds the `matches` test from them; search() applies it within the scope that the path
 * parameter sets. The hits form one flat list, with categories first, then brands, vendors and
 * products, and paging cuts across that list. All hits share a basic shape and are told apart by
 * `response_type`.
 */
import {z} from 'zod';
import {coordinate, mode, numeric} from '../engine/check';
import {InvalidRequestError} from '../engine/invalidRequest';
import {paginate} from '../engine/pagination';
import {success, route, type RequestContext} from '../engine/route';
import {translationsFor} from '../responses/translation';
import {findCategory, findVendor} from '../db/catalogue';
import {includesVendor, type Category} from '../db/catalogue/categories';
import type {Brand, Product, Vendor} from '../db/catalogue/types';
import {imageUrl, type ImageRef} from '../db/imageRef';
import {normalizeText} from '../db/text';

/** One search screen sends only the keyword; the other adds paging and a location. */
const body = z.strictObject({
  keyword: z.string(),
  type: mode.optional(),
  limit: numeric.optional(),
  page: numeric.optional(),
  latitude: coordinate.nullish(),
  longitude: coordinate.nullish(),
});

/**
 * Used when a screen sends only the keyword.
 */
const DEFAULT_LIMIT = 40;

export const searchRoutes = (
  ['/search/all', '/search/category/:category', '/search/vendor/:vendor', '/search/brand/:brand'] as const
).map(path =>
  route({
    method: 'POST',
    path,
    headers: 'base',
    body,
    handler: context => {
      const {keyword, limit = DEFAULT_LIMIT, page = 1} = context.body;
      // Splitting a blank keyword, or one with outer spaces, can leave empty strings. They must
      // go, since every text includes the empty string.
      const words = normalizeText(keyword).split(/\s+/).filter(Boolean);
      const translations = translationsFor(context.headers);
      // A text is searched together with its translation, if there is one, so a keyword in either
      // language finds it.
      const contains = (text: string, word: string) =>
        normalizeText(`${text} ${translations?.[text] ?? ''}`).includes(word);
      // Every word must occur, but each may be in a different text: "pizza roma" finds a product
      // titled "Pizza" in a category named "Roma". Parts of words count too. A blank keyword
      // matches nothing, because `every` alone would be true for an empty list.
      const matches = (...texts: string[]) =>
        words.length > 0 && words.every(word => texts.some(text => contains(text, word)));
      return success(paginate(search(context, matches), {limit, page}));
    },
  }),
);

function search({db, tenant, params}: RequestContext, matches: (...texts: string[]) => boolean) {
  const {vendors, products, brands} = db.catalogue;
  // A vendor's search can be limited to a section of its menu, by that section's id.
  const isInVendor = ({vendorId, menuCategoryId}: Product) =>
    [vendorId, menuCategoryId].includes(Number(params.vendor));
  // Only an id that is neither a vendor nor a menu section with products is an error.
  if (params.vendor && !findVendor(db, params.vendor) && !products.some(isInVendor))
    throw new InvalidRequestError(`there is no vendor ${params.vendor}`);
  const category = params.category ? findCategory(db, params.category) : undefined;
  // An id that findCategory doesn't know is taken as the id of a menu section. With a known
  // category, a product belongs to it through its vendor.
  const isInCategory = (product: Product) =>
    category
      ? vendors.some(vendor => vendor.id === product.vendorId && includesVendor(category, vendor))
      : product.menuCategoryId === Number(params.category);
  const inScope = (product: Product) =>
    (!params.vendor || isInVendor(product)) &&
    (!params.brand || product.brandId === Number(params.brand)) &&
    (!params.category || isInCategory(product));
  const isGlobal = !params.category && !params.vendor && !params.brand;
  // Categories and brands appear only in a global search, and vendors also within a known
  // category. A search within a vendor or a brand returns products alone.
  return [
    ...(isGlobal
      ? tenant.categories
          .map(id => findCategory(db, id)!)
          .filter(c => matches(c.name))
          .map(categoryHit)
      : []),
    ...(isGlobal ? brands.filter(b => matches(b.name)).map(brandHit) : []),
    ...(isGlobal || category
      ? vendors
          .filter(v => (!category || includesVendor(category, v)) && matches(v.name, v.cuisine))
          .map(vendorHit)
      : []),
    ...products
      .filter(p => matches(p.title, p.category.category_detail.translation[0]!.name) && inScope(p))
      .map(productHit),
  ];
}

/**
 * The name goes out under three keys, and a missing image becomes ''.
 */
const hit = (response_type: string, id: number, name: string, image: ImageRef | undefined) => ({
  id,
  dataname: name,
  title: name,
  name,
  response_type,
  image_url: image ? imageUrl(image, 100) : '',
});

/**
 * The two `?? null` keep their keys in the JSON reply, where undefined values would vanish.
 */
const categoryHit = (c: Category) => ({
  ...hit('category', c.id, c.name, c.image),
  redirect_to: c.redirect_to,
  type: c.type,
  template_type_id: c.template_type_id ?? null,
  warning_page_id: c.warning_page_id ?? null,
});
const brandHit = (b: Brand) => hit('brand', b.id, b.name, b.image);
const vendorHit = (v: Vendor) => hit('vendor', v.id, v.name, v.image);
const productHit = (p: Product) => hit('product', p.id, p.title, p.media[0]?.image.path);
