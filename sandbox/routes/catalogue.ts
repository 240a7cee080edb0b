import {z} from 'zod';
import {mode, numeric} from '../engine/check';
import {Complaint} from '../engine/complaint';
import {page, pageOf, type Page} from '../engine/page';
import {done, refused, route, type Call} from '../engine/route';
import {productDetail, productRow, variantDetail} from '../replies/product';
import {placeOf, vendorReply} from '../replies/vendor';
import {categoryOf, productOf, variantBySku, vendorOf} from '../world/catalogue';
import {holds, productsOf, type Category} from '../world/catalogue/categories';
import {filtered, filtersOf} from '../world/catalogue/filter';
import type {MenuCategory, Product, Vendor} from '../world/catalogue/records';
import {rateOf} from '../world/money';
import {drawn} from '../world/picture';
import {delivers} from '../world/service';

const filterBody = z.strictObject({
  variants: z.array(numeric),
  options: z.array(numeric),
  brands: z.array(numeric),
  order_type: z.enum(['', 'low_to_high', 'high_to_low', 'popularity', 'most_purchased', 'most_purcahsed']),
  range: z.string().regex(/^\d+(\.\d+)?;\d+(\.\d+)?$/),
});

export const catalogueRoutes = [
  route({
    method: 'GET',
    path: '/category/:id',
    headers: 'code',
    query: z.strictObject({
      ...page,
      type: mode.optional(),
      product_list: z.enum(['true', 'false']).optional(),
    }),
    answer: call => {
      const {world, params, query} = call;
      const category = found(categoryOf(world, params.id!), 'category', params.id!);
      const children = world.catalogue.categories.filter(c => c.parentId === category.id);
      if (query.product_list !== undefined) {
        const products = productsOf(category, world.catalogue.vendors, world.catalogue.products);
        return done({
          category: {
            ...categoryRecord(category),
            childs: category.redirect_to === 'Subcategory' ? [] : children.map(categoryRecord),
          },
          filterData: filtersOf(products),
          listData: {data: pageOf(products, query).map(p => productRow(call, p))},
        });
      }
      const head = {category: categoryRecord(category), filterData: []};
      if (category.redirect_to === 'Subcategory')
        return done({...head, listData: children.map(categoryRecord)});
      if (category.redirect_to === 'Brand')
        return done({...head, listData: {data: pageOf(world.catalogue.brands, query)}});
      return done({
        ...head,
        listData: {data: pageOf(vendorsIn(call, category, query.type), query).map(v => vendorReply(call, v))},
      });
    },
  }),

  route({
    method: 'GET',
    path: '/vendor/:vendor',
    headers: 'base',
    query: z.strictObject(page),
    answer: call => vendorPage(call, vendorNamed(call, call.params.vendor!)),
  }),
  route({
    method: 'GET',
    path: '/vendor/:vendor/:category',
    headers: 'base',
    query: z.strictObject(page),
    answer: call => {
      const vendor = vendorNamed(call, call.params.vendor!);
      return vendorPage(
        call,
        vendor,
        vendor.menu.find(category => category.slug === call.params.category),
      );
    },
  }),
  route({
    method: 'POST',
    path: '/vendor/category/list',
    headers: 'base',
    body: z.strictObject({vendor_id: numeric}),
    answer: ({world, body}) =>
      done(found(vendorOf(world, body.vendor_id), 'vendor', body.vendor_id).menu.map(menuRecord)),
  }),

  ...(['category', 'vendor', 'brand', 'celebrity'] as const).map(what =>
    route({
      method: 'POST',
      path: `/${what}/filters/:id`,
      headers: 'base',
      query: z.strictObject(page),
      body: filterBody,
      answer: call => {
        const products = filtered(
          listed(call, what, Number(call.params.id)),
          call.body,
          rateOf(call.headers),
        );
        return done({data: pageOf(products, call.query).map(p => productRow(call, p))});
      },
    }),
  ),

  route({
    method: 'GET',
    path: '/brand/:id',
    headers: 'base',
    query: z.strictObject(page),
    answer: call => {
      const brand = found(
        call.world.catalogue.brands.find(b => b.id === Number(call.params.id)),
        'brand',
        call.params.id!,
      );
      const products = listed(call, 'brand', brand.id);
      return done({
        brand,
        products: {data: pageOf(products, call.query).map(p => productRow(call, p))},
        filterVariant: filtersOf(products),
      });
    },
  }),
  route({
    method: 'GET',
    path: '/celebrity/:letters',
    headers: 'base',
    answer: ({world, params}) => {
      const letters = params.letters === 'all' ? 'ABCDEFGHIJKLMNOPQRSTUVWXYZ' : params.letters!;
      return done(world.catalogue.chefs.filter(chef => letters.includes(chef.name[0]!)));
    },
  }),
  route({
    method: 'GET',
    path: '/celebrityProducts/:id',
    headers: 'base',
    query: z.strictObject(page),
    answer: call => {
      const products = listed(call, 'celebrity', Number(call.params.id));
      return done({
        celebrity: call.world.catalogue.chefs.filter(chef => chef.id === Number(call.params.id)),
        products: {data: pageOf(products, call.query).map(p => productRow(call, p))},
        filterVariant: filtersOf(products),
      });
    },
  }),

  route({
    method: 'GET',
    path: '/product/:id',
    headers: 'base',
    answer: call => {
      const product = found(productOf(call.world, call.params.id!), 'product', call.params.id!);
      const related = call.world.catalogue.products.filter(
        p => p.vendorId === product.vendorId && p.id !== product.id,
      );
      const nearest = related.toSorted(
        (a, b) =>
          Number(b.menuCategoryId === product.menuCategoryId) -
          Number(a.menuCategoryId === product.menuCategoryId),
      );
      return done({
        products: productDetail(call, product),
        relatedProducts: nearest.slice(0, 6).map(p => productRow(call, p)),
      });
    },
  }),
  route({
    method: 'POST',
    path: '/productByVariant/:sku',
    headers: 'base',
    body: z.strictObject({variants: z.array(numeric), options: z.array(numeric)}),
    answer: call => {
      const {product} = found(variantBySku(call.world, call.params.sku!), 'product', call.params.sku!);
      const variant = product.variant.find(v =>
        call.body.options.every(option => v.options.includes(option)),
      );
      return variant
        ? done(variantDetail(call, product, variant))
        : refused('This combination is not made.', {variant_empty: true});
    },
  }),
];

function found<T>(record: T | undefined, what: string, id: number | string): T {
  if (!record) throw new Complaint(`there is no ${what} ${id}`);
  return record;
}

/** By its id or its slug: both stand in addresses. */
const vendorNamed = ({world}: Call, name: string) =>
  found(vendorOf(world, name) ?? world.catalogue.vendors.find(v => v.slug === name), 'vendor', name);

function vendorsIn(call: Call, category: Category, served?: Vendor['modes'][number]): Vendor[] {
  const from = placeOf(call);
  const {is_hyperlocal, pickup_delivery_service_area} = call.tenant.preferences;
  const near = is_hyperlocal || (pickup_delivery_service_area && category.redirect_to === 'Pickup/Delivery');
  return call.world.catalogue.vendors.filter(
    vendor =>
      holds(category, vendor) &&
      (!served || vendor.modes.includes(served)) &&
      (!near || delivers(vendor, from)),
  );
}

/** The products of one list. A vendor's list may also be one heading of its menu. */
function listed(
  {world}: Pick<Call, 'world'>,
  what: 'category' | 'vendor' | 'brand' | 'celebrity',
  id: number,
): Product[] {
  const {products, vendors} = world.catalogue;
  if (what === 'brand') return products.filter(p => p.brandId === id);
  if (what === 'celebrity') return products.filter(p => p.chefId === id);
  const category = categoryOf(world, id);
  return category
    ? productsOf(category, vendors, products)
    : products.filter(p => p.vendorId === id || p.menuCategoryId === id);
}

function vendorPage(call: Call<unknown, Page>, vendor: Vendor, category?: MenuCategory) {
  const products = listed(call, 'vendor', category?.id ?? vendor.id);
  const whole =
    !category &&
    call.query.page === 1 &&
    (vendor.vendor_templete_id === 5 || vendor.is_show_products_with_category);
  return done({
    vendor: vendorReply(call, vendor),
    filterData: filtersOf(products),
    products: {data: pageOf(products, call.query).map(p => productRow(call, p))},
    categories: whole
      ? vendor.menu.map(heading => ({
          id: heading.id,
          category: menuRecord(heading),
          products: products.filter(p => p.menuCategoryId === heading.id).map(p => productRow(call, p)),
        }))
      : [],
  });
}

const categoryRecord = ({kinds, cuisine, parentId, ...category}: Category) => ({
  ...category,
  avatar: category.image,
});

function menuRecord({id, name, slug, art}: MenuCategory) {
  const image = drawn('plate', art, 'sand');
  return {
    id,
    name,
    slug,
    image,
    avatar: image,
    icon: image,
    type: {id: 1, title: 'Product', redirect_to: 'Product'},
    translation: [{name, title: name}],
  };
}
