/*
 * Builds a tenant's home page in a single response. Vendors are narrowed by the tenant's line of
 * business, by the requested mode and, for a hyperlocal tenant, by whether they deliver to the
 * requested place. Products are then taken from those vendors only, so both sections follow the
 * same filters. Categories come from the tenant's own list, while brands are sent unfiltered.
 */
import {z} from 'zod';
import {coordinate, mode} from '../engine/check';
import {success, route} from '../engine/route';
import {productRow} from '../responses/product';
import {requestLocation, vendorResponse} from '../responses/vendor';
import {findCategory} from '../db/catalogue';
import type {Category} from '../db/catalogue/categories';
import type {VendorKind} from '../db/catalogue/types';
import {distance} from '../db/city';
import {deliversTo} from '../db/availability';
import type {Tenant} from '../db/tenants';

const SECTION_LIMIT = 12;
const MARKETPLACE_KINDS: readonly VendorKind[] = [
  'restaurant',
  'bakery',
  'grocery',
  'flowers',
  'gifts',
  'pharmacy',
];

/**
 * Home page style 4 is tested first, so it wins over the business type: a laundry tenant with that
 * style gets taxis.
 */
function vendorKinds({preferences}: Tenant): readonly VendorKind[] {
  if (preferences.home_page_style === 4) return ['taxi'];
  return preferences.business_type === 'laundry' ? ['laundry'] : MARKETPLACE_KINDS;
}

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
    handler: context => {
      const {db, tenant, user, body} = context;
      const from = requestLocation(context, body);
      const available = db.catalogue.vendors
        .filter(vendor => vendorKinds(tenant).includes(vendor.kind))
        .filter(vendor => !body.type || vendor.modes.includes(body.type))
        .filter(vendor => !tenant.preferences.is_hyperlocal || deliversTo(vendor, from));
      // Nearest first for a hyperlocal tenant, otherwise in catalogue order. toSorted returns a
      // new array.
      const vendors = tenant.preferences.is_hyperlocal
        ? available.toSorted((a, b) => distance(a.place, from) - distance(b.place, from))
        : available;
      const vendorIds = new Set(vendors.map(vendor => vendor.id));
      // Uses all matching vendors, not just the 12 that are sent, so a featured product can belong
      // to a vendor that is missing from the vendors section.
      const products = db.catalogue.products.filter(product => vendorIds.has(product.vendorId));
      // Keeps the tenant's order. Each id in the list must exist in the catalogue, since the next
      // step reads the category without a check.
      const categories = tenant.categories
        .map(id => findCategory(db, id)!)
        .filter(category => category.redirect_to !== 'Celebrity' || tenant.preferences.celebrity_check);
      return success({
        categories: categories.map(categoryTile),
        vendors: vendors.slice(0, SECTION_LIMIT).map(vendor => vendorResponse(context, vendor, from)),
        brands: db.catalogue.brands,
        featured_products: products
          .filter(p => p.featured)
          .slice(0, SECTION_LIMIT)
          .map(p => productRow(context, p)),
        new_products: products
          .filter(p => p.isNew)
          .slice(0, SECTION_LIMIT)
          .map(p => productRow(context, p)),
        is_admin: user?.isVendorOwner ? 1 : 0,
        reqData: {
          address: body.address ?? '',
          latitude: body.latitude ?? '',
          longitude: body.longitude ?? '',
        },
      });
    },
  }),
];

/**
 * Removes three fields and passes on the rest, so a field added to Category also reaches the app
 * unless it is named here.
 */
const categoryTile = ({kinds, cuisine, parentId, ...category}: Category) => category;
