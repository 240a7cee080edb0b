import {z} from 'zod';
import {mode, numeric, refusePosition} from '../engine/check';
import {InvalidRequestError} from '../engine/invalidRequest';
import {pageQuery, paginate, type PageQuery} from '../engine/pagination';
import {success, failure, route, type RequestContext} from '../engine/route';
import {productDetail, productRow, variantDetail} from '../responses/product';
import {requestLocation, vendorResponse} from '../responses/vendor';
import {findCategory, findProduct, variantBySku, findVendor} from '../db/catalogue';
import {includesVendor, categoryProducts, type Category} from '../db/catalogue/categories';
import {filterProducts, availableFilters} from '../db/catalogue/filter';
import type {MenuCategory, Product, Vendor} from '../db/catalogue/types';
import {exchangeRate} from '../db/money';
import {generatedImage} from '../db/imageRef';
import {deliversTo} from '../db/availability';

const filterBody = z.strictObject({
  variants: z.array(numeric),
  options: z.array(numeric),
  brands: z.array(numeric),
  order_type: z.enum(['', 'low_to_high', 'high_to_low', 'popularity', 'most_purchased', 'most_purcahsed']),
  range: z.string().regex(/^\d+(\.\d+)?;\d+(\.\d+)?$/),
});

const COURIER_CATEGORY_ID = 210;

export const catalogueRoutes = [
  route({
    method: 'GET',
    path: '/category/:id',
    headers: 'code',
    acceptsPosition: true,
    query: z.strictObject({
      ...pageQuery,
      type: mode.optional(),
      product_list: z.enum(['true', 'false']).optional(),
    }),
    handler: context => {
      const {db, params, query} = context;
      const section = db.catalogue.vendors.flatMap(v => v.menu).find(({id}) => id === Number(params.id));
      if (section && query.product_list !== undefined) return menuSectionPage(context, section);
      const category = required(findCategory(db, params.id!), 'category', params.id!);
      // Only lists of vendors and brands are requested with a position, and never with a currency.
      if (context.headers.has('currency') || category.redirect_to === 'Subcategory')
        refusePosition(context.headers);
      const children = db.catalogue.categories.filter(c => c.parentId === category.id);
      if (query.product_list !== undefined) {
        const products = categoryProducts(category, db.catalogue.vendors, db.catalogue.products);
        return success({
          category: {
            ...categoryResponse(category),
            childs: category.redirect_to === 'Subcategory' ? [] : children.map(categoryResponse),
          },
          filterData: availableFilters(products),
          listData: {data: paginate(products, query).map(p => productRow(context, p))},
        });
      }
      const commonFields = {category: categoryResponse(category), filterData: []};
      if (category.redirect_to === 'Subcategory')
        return success({...commonFields, listData: children.map(categoryResponse)});
      if (category.redirect_to === 'Brand')
        return success({...commonFields, listData: {data: paginate(db.catalogue.brands, query)}});
      return success({
        ...commonFields,
        listData: {
          data: paginate(listVendors(context, category, query.type), query).map(v =>
            vendorResponse(context, v),
          ),
        },
      });
    },
  }),

  route({
    method: 'GET',
    path: '/vendor/:vendor',
    headers: 'base',
    acceptsPosition: true,
    query: z.strictObject(pageQuery),
    handler: context => vendorPage(context, requireVendor(context, context.params.vendor!)),
  }),
  route({
    method: 'GET',
    path: '/vendor/:vendor/:category',
    headers: 'base',
    query: z.strictObject(pageQuery),
    handler: context => {
      const vendor = requireVendor(context, context.params.vendor!);
      const slug = context.params.category!;
      const category = vendor.menu.find(each => each.slug === slug);
      return vendorPage(context, vendor, required(category, 'category', slug));
    },
  }),
  route({
    method: 'POST',
    path: '/vendor/category/list',
    headers: 'base',
    body: z.strictObject({vendor_id: numeric}),
    handler({db, tenant, body}) {
      const vendor = required(findVendor(db, body.vendor_id), 'vendor', body.vendor_id);
      // Where the tenant has couriers, grocers list that category after their own.
      const hasCourier = vendor.kind === 'grocery' && tenant.categories.includes(COURIER_CATEGORY_ID);
      const courier = hasCourier ? [categoryResponse(findCategory(db, COURIER_CATEGORY_ID)!)] : [];
      return success([...vendor.menu.map(menuCategoryResponse), ...courier]);
    },
  }),

  ...(['category', 'vendor', 'brand', 'celebrity'] as const).map(type =>
    route({
      method: 'POST',
      path: `/${type}/filters/:id`,
      headers: 'base',
      query: z.strictObject(pageQuery),
      body: filterBody,
      handler: context => {
        const products = filterProducts(
          listProducts(context, type, Number(context.params.id)),
          context.body,
          exchangeRate(context.headers),
        );
        return success({data: paginate(products, context.query).map(p => productRow(context, p))});
      },
    }),
  ),

  route({
    method: 'GET',
    path: '/brand/:id',
    headers: 'base',
    query: z.strictObject(pageQuery),
    handler: context => {
      const brand = required(
        context.db.catalogue.brands.find(b => b.id === Number(context.params.id)),
        'brand',
        context.params.id!,
      );
      const products = listProducts(context, 'brand', brand.id);
      return success({
        brand,
        products: {data: paginate(products, context.query).map(p => productRow(context, p))},
        filterVariant: availableFilters(products),
      });
    },
  }),
  route({
    method: 'GET',
    path: '/celebrity/:letters',
    headers: 'base',
    handler: ({db, params}) => {
      const letters = params.letters === 'all' ? 'ABCDEFGHIJKLMNOPQRSTUVWXYZ' : params.letters!;
      return success(db.catalogue.chefs.filter(chef => letters.includes(chef.name[0]!)));
    },
  }),
  route({
    method: 'GET',
    path: '/celebrityProducts/:id',
    headers: 'base',
    query: z.strictObject(pageQuery),
    handler: context => {
      const products = listProducts(context, 'celebrity', Number(context.params.id));
      return success({
        celebrity: context.db.catalogue.chefs.filter(chef => chef.id === Number(context.params.id)),
        products: {data: paginate(products, context.query).map(p => productRow(context, p))},
        filterVariant: availableFilters(products),
      });
    },
  }),

  route({
    method: 'GET',
    path: '/product/:id',
    headers: 'base',
    handler: context => {
      const product = required(findProduct(context.db, context.params.id!), 'product', context.params.id!);
      const related = context.db.catalogue.products.filter(
        p => p.vendorId === product.vendorId && p.id !== product.id,
      );
      const sameSectionFirst = related.toSorted(
        (a, b) =>
          Number(b.menuCategoryId === product.menuCategoryId) -
          Number(a.menuCategoryId === product.menuCategoryId),
      );
      return success({
        products: productDetail(context, product),
        relatedProducts: sameSectionFirst.slice(0, 6).map(p => productRow(context, p)),
      });
    },
  }),
  route({
    method: 'POST',
    path: '/productByVariant/:sku',
    headers: 'base',
    body: z.strictObject({variants: z.array(numeric), options: z.array(numeric)}),
    handler: context => {
      const {product} = required(
        variantBySku(context.db, context.params.sku!),
        'product',
        context.params.sku!,
      );
      const variant = product.variant.find(v =>
        context.body.options.every(option => v.options.includes(option)),
      );
      return variant
        ? success(variantDetail(context, product, variant))
        : failure('This combination is not made.', {variant_empty: true});
    },
  }),
];

function required<T>(record: T | undefined, type: string, id: number | string): T {
  if (!record) throw new InvalidRequestError(`there is no ${type} ${id}`);
  return record;
}

/** Looks up a vendor by id or slug; URLs contain either. */
const requireVendor = ({db}: RequestContext, name: string) =>
  required(findVendor(db, name) ?? db.catalogue.vendors.find(v => v.slug === name), 'vendor', name);

function listVendors(
  context: RequestContext,
  category: Category,
  serviceMode?: Vendor['modes'][number],
): Vendor[] {
  const from = requestLocation(context);
  const {is_hyperlocal, pickup_delivery_service_area} = context.tenant.preferences;
  const filterByDistance =
    is_hyperlocal || (pickup_delivery_service_area && category.redirect_to === 'Pickup/Delivery');
  return context.db.catalogue.vendors.filter(
    vendor =>
      includesVendor(category, vendor) &&
      (!serviceMode || vendor.modes.includes(serviceMode)) &&
      (!filterByDistance || deliversTo(vendor, from)),
  );
}

/** Returns the products of a list. A section of a vendor's menu is also a category, and vendor lists accept its id. */
function listProducts(
  {db}: Pick<RequestContext, 'db'>,
  type: 'category' | 'vendor' | 'brand' | 'celebrity',
  id: number,
): Product[] {
  if (type === 'vendor' && !findVendor(db, id)) return listProducts({db}, 'category', id);
  const {products, vendors, brands, chefs} = db.catalogue;
  const category = type === 'category' && findCategory(db, id);
  if (category) return categoryProducts(category, vendors, products);
  const [records, idField] = (
    {
      category: [vendors.flatMap(vendor => vendor.menu), 'menuCategoryId'],
      vendor: [vendors, 'vendorId'],
      brand: [brands, 'brandId'],
      celebrity: [chefs, 'chefId'],
    } as const
  )[type];
  if (!records.some(record => record.id === id)) throw new InvalidRequestError(`there is no ${type} ${id}`);
  return products.filter(product => product[idField] === id);
}

function vendorPage(context: RequestContext<unknown, PageQuery>, vendor: Vendor, category?: MenuCategory) {
  const products = category
    ? listProducts(context, 'category', category.id)
    : listProducts(context, 'vendor', vendor.id);
  const includeMenu =
    !category &&
    context.query.page === 1 &&
    (vendor.vendor_templete_id === 5 || vendor.is_show_products_with_category);
  return success({
    vendor: vendorResponse(context, vendor),
    filterData: availableFilters(products),
    products: {data: paginate(products, context.query).map(p => productRow(context, p))},
    categories: includeMenu
      ? vendor.menu.map(section => ({
          id: section.id,
          category: menuCategoryResponse(section),
          products: products.filter(p => p.menuCategoryId === section.id).map(p => productRow(context, p)),
        }))
      : [],
  });
}

/** A section of a vendor's menu is also a category of its own. */
function menuSectionPage(context: RequestContext<unknown, PageQuery>, section: MenuCategory) {
  refusePosition(context.headers);
  const products = listProducts(context, 'category', section.id);
  return success({
    category: {...menuCategoryResponse(section), childs: []},
    filterData: availableFilters(products),
    listData: {data: paginate(products, context.query).map(p => productRow(context, p))},
  });
}

const categoryResponse = ({kinds, cuisine, parentId, ...category}: Category) => ({
  ...category,
  avatar: category.image,
});

function menuCategoryResponse({id, name, slug, icons}: MenuCategory) {
  const image = generatedImage('plate', icons, 'sand');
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
