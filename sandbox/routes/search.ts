import {z} from 'zod';
import {coordinate, mode, numeric} from '../engine/check';
import {pageOf} from '../engine/page';
import {done, route, type Call} from '../engine/route';
import {wordsFor} from '../replies/language';
import {categoryOf} from '../world/catalogue';
import {holds, type Category} from '../world/catalogue/categories';
import type {Brand, Product, Vendor} from '../world/catalogue/records';
import {pictureUrl, type ImageRef} from '../world/picture';
import {plain} from '../world/text';

/** One screen sends the keyword alone, the other pages through what is near. */
const body = z.strictObject({
  keyword: z.string(),
  type: mode.optional(),
  limit: numeric.optional(),
  page: numeric.optional(),
  latitude: coordinate.nullish(),
  longitude: coordinate.nullish(),
});

const MOST = 40;

export const searchRoutes = (
  ['/search/all', '/search/category/:category', '/search/vendor/:vendor', '/search/brand/:brand'] as const
).map(path =>
  route({
    method: 'POST',
    path,
    headers: 'base',
    body,
    answer: call => {
      const {keyword, limit = MOST, page = 1} = call.body;
      const words = plain(keyword).split(/\s+/).filter(Boolean);
      const known = wordsFor(call.headers);
      const found = (text: string, word: string) => plain(`${text} ${known?.[text] ?? ''}`).includes(word);
      const fits = (...texts: string[]) =>
        words.length > 0 && words.every(word => texts.some(text => found(text, word)));
      return done(pageOf(hits(call, fits), {limit, page}));
    },
  }),
);

function hits({world, tenant, params}: Call, fits: (...texts: string[]) => boolean) {
  const {vendors, products, brands} = world.catalogue;
  const category = params.category ? categoryOf(world, params.category) : undefined;
  const inScope = (product: Product) =>
    (!params.vendor || product.vendorId === Number(params.vendor)) &&
    (!params.brand || product.brandId === Number(params.brand)) &&
    (!category || vendors.some(vendor => vendor.id === product.vendorId && holds(category, vendor)));
  const everywhere = !params.category && !params.vendor && !params.brand;
  return [
    ...(everywhere
      ? tenant.categories
          .map(id => categoryOf(world, id)!)
          .filter(c => fits(c.name))
          .map(categoryHit)
      : []),
    ...(everywhere ? brands.filter(b => fits(b.name)).map(brandHit) : []),
    ...(everywhere || category
      ? vendors.filter(v => (!category || holds(category, v)) && fits(v.name, v.cuisine)).map(vendorHit)
      : []),
    ...products
      .filter(p => fits(p.title, p.category.category_detail.translation[0]!.name) && inScope(p))
      .map(productHit),
  ];
}

const hit = (response_type: string, id: number, name: string, image: ImageRef | undefined) => ({
  id,
  dataname: name,
  title: name,
  name,
  response_type,
  image_url: image ? pictureUrl(image, 100) : '',
});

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
