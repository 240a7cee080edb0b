import {z} from 'zod';
import {coordinate, mode} from '../engine/check';
import {done, route} from '../engine/route';
import {productRow} from '../replies/product';
import {placeOf, vendorReply} from '../replies/vendor';
import {categoryOf} from '../world/catalogue';
import type {Category} from '../world/catalogue/categories';
import type {Kind} from '../world/catalogue/records';
import {distance} from '../world/city';
import {delivers} from '../world/service';

const SHOWN = 12;
const SHOPS: readonly Kind[] = ['restaurant', 'bakery', 'grocery', 'flowers', 'gifts', 'pharmacy'];

export const homeRoutes = [
  route({
    method: 'POST',
    path: '/homepage',
    headers: 'base',
    body: z.strictObject({
      type: mode.optional(),
      address: z.string().nullish(),
      latitude: coordinate.nullish(),
      longitude: coordinate.nullish(),
    }),
    answer: call => {
      const {world, tenant, user, body} = call;
      const from = placeOf(call, body);
      const near = world.catalogue.vendors
        .filter(vendor =>
          tenant.preferences.home_page_style === 4 ? vendor.kind === 'taxi' : SHOPS.includes(vendor.kind),
        )
        .filter(vendor => !body.type || vendor.modes.includes(body.type))
        .filter(vendor => !tenant.preferences.is_hyperlocal || delivers(vendor, from));
      const vendors = tenant.preferences.is_hyperlocal
        ? near.toSorted((a, b) => distance(a.place, from) - distance(b.place, from))
        : near;
      const sellers = new Set(vendors.map(vendor => vendor.id));
      const products = world.catalogue.products.filter(product => sellers.has(product.vendorId));
      const categories = tenant.categories
        .map(id => categoryOf(world, id)!)
        .filter(category => category.redirect_to !== 'Celebrity' || tenant.preferences.celebrity_check);
      return done({
        categories: categories.map(tile),
        vendors: vendors.slice(0, SHOWN).map(vendor => vendorReply(call, vendor, from)),
        brands: world.catalogue.brands,
        featured_products: products
          .filter(p => p.featured)
          .slice(0, SHOWN)
          .map(p => productRow(call, p)),
        new_products: products
          .filter(p => p.isNew)
          .slice(0, SHOWN)
          .map(p => productRow(call, p)),
        is_admin: user?.ownsShops ? 1 : 0,
        reqData: {
          address: body.address ?? '',
          latitude: body.latitude ?? '',
          longitude: body.longitude ?? '',
        },
      });
    },
  }),
];

const tile = ({kinds, cuisine, parentId, ...category}: Category) => category;
