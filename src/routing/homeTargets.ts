import type {Vendor} from '@/domain/catalogue/vendor';
import {DomainConstants as D} from '@/domain/constants';
import {isSet} from '@/domain/flag';
import type {HomeBanner, HomeCategory} from '@/domain/home/records';
import type {RouteName, RouteParams} from './params';

// Maps a tapped category, vendor or banner to a route. The back end sends a target type in `redirect_to`; the
// screen for that type depends on where the tap happened.

/** A route to open, with its params. */
export type Target = {
  route: RouteName;
  params?: {data?: object; screen?: RouteName; pop?: true};
  /** Pushes a new screen even if one with that name is already open. */
  push?: true;
};

export type TapContext = {from: 'home' | 'taxiHome' | 'tabBar'; signedIn: boolean};

type DataOf<Name extends RouteName> =
  NonNullable<RouteParams[Name]> extends {data?: infer Data} ? NonNullable<Data> : never;

export const createTarget = <Name extends RouteName>(route: Name, data: DataOf<Name>): Target => ({
  route,
  params: {data},
});

type Rule = (category: HomeCategory) => Target | undefined;

const productList = ({id, name}: HomeCategory) => createTarget('productList', {id, name, fetchOffers: true});
/** Pushes, because the tab bar can be used while another product list is open. */
const pushProductList: Rule = category => ({...productList(category), push: true});
const vehicleList: Rule = category => createTarget('addVehicleDetails', category);
const noTarget: Rule = () => undefined;
/** Opens the tab's first screen, which has the tab's name. Without params, the tab would show what was last open. */
const firstScreenOf = (tab: 'brands' | 'celebrity') => (): Target => ({route: tab, params: {}});

const commonRules: Record<string, Rule> = {
  [D.VENDOR]: category => createTarget('vendor', category),
  [D.PRODUCT]: productList,
  [D.CATEGORY]: productList,
  [D.SUBCATEGORY]: item => createTarget('VendorDetail', {item}),
  [D.CELEBRITY]: firstScreenOf('celebrity'),
  [D.DISPATCHER]: noTarget,
};

const rules: Record<TapContext['from'], Record<string, Rule | undefined>> = {
  home: {
    ...commonRules,
    [D.ONDEMANDSERVICE]: productList,
    [D.LAUNDRY]: productList,
    [D.BRAND]: category => createTarget('categoryBrands', category),
    [D.PICKUPANDDELIEVRY]: category => createTarget('addAddress', {...category, pickup_taxi: true}),
  },
  taxiHome: {
    ...commonRules,
    [D.PRODUCT]: vehicleList,
    [D.CATEGORY]: vehicleList,
    [D.ONDEMANDSERVICE]: vehicleList,
    [D.BRAND]: firstScreenOf('brands'),
    [D.PICKUPANDDELIEVRY]: category => createTarget('addAddress', {...category, pickUpTimeType: 'now'}),
  },
  tabBar: {
    ...commonRules,
    [D.PRODUCT]: pushProductList,
    [D.CATEGORY]: pushProductList,
    [D.ONDEMANDSERVICE]: noTarget,
    [D.LAUNDRY]: noTarget,
    [D.BRAND]: firstScreenOf('brands'),
    // A category with restricted goods shows its notice first.
    [D.PICKUPANDDELIEVRY]: category =>
      createTarget(Number(category.warning_page_id) === 2 ? 'delivery' : 'homeScreenCourier', category),
  },
};

/** For a record whose `redirect_to` is missing or unknown. */
const fallbackRules: Record<TapContext['from'], (record: HomeCategory | Vendor) => Target | undefined> = {
  home: record => vendorTarget(record),
  taxiHome: record =>
    isSet(record.is_show_category)
      ? vendorTarget(record)
      : createTarget('productList', {id: record.id, vendor: true, name: record.name}),
  tabBar: () => undefined,
};

/**
 * Returns the target of a home category. Also accepts the vendors that some home designs list, which have no
 * `redirect_to`.
 */
export function categoryTarget(
  record: HomeCategory | Vendor,
  {from, signedIn}: TapContext,
): Target | undefined {
  if ('redirect_to' in record && record.redirect_to) {
    if (record.redirect_to === D.PICKUPANDDELIEVRY && !signedIn) return {route: 'outerScreen'};
    const rule = rules[from][record.redirect_to];
    if (rule) return rule(record);
  }
  return fallbackRules[from](record);
}

/** Returns the vendor's product list, or its category list if `is_show_category` is set. */
export const vendorTarget = (vendor: Vendor | HomeCategory, category?: {slug?: string}): Target =>
  isSet(vendor.is_show_category)
    ? createTarget('VendorDetail', {item: vendor, rootProducts: true})
    : createTarget('productList', {
        id: vendor.id,
        name: vendor.name,
        vendor: true,
        isVendorList: true,
        fetchOffers: true,
        category_slug: category?.slug,
      });

/** Returns the booking form of a courier category. */
export const courierTarget = (category: Partial<HomeCategory> = {}): Target =>
  createTarget(Number(category.template_type_id) === 1 ? 'sendProduct' : 'multiselectcategory', category);

/** Returns undefined for a banner that links to nothing. */
export function bannerTarget({
  redirect_to,
  redirect_id,
  redirect_name,
  category,
}: HomeBanner): Target | undefined {
  const id = Number(redirect_id);
  if (!id) return undefined;
  const record = {id, name: redirect_name ?? ''};
  if (redirect_to === D.VENDOR)
    return createTarget('productList', {...record, vendor: true, fetchOffers: true});
  if (redirect_to !== D.CATEGORY) return undefined;
  return category?.type?.title === D.VENDOR
    ? createTarget('vendor', {...record, slug: category.slug})
    : createTarget('productList', {...record, fetchOffers: true});
}

/** The taxi home has its own rule: a vendor's banner may open its categories, and no list loads offers. */
export function taxiBannerTarget(banner: HomeBanner): Target | undefined {
  const {redirect_to, vendor} = banner;
  const record = {id: Number(banner.redirect_id), name: banner.redirect_name ?? ''};
  if (!record.id) return undefined;
  if (redirect_to === D.CATEGORY) return createTarget('productList', record);
  if (redirect_to !== D.VENDOR) return undefined;
  return isSet(banner.is_show_category)
    ? createTarget('VendorDetail', {item: {...(vendor ?? record), redirect_to}, rootProducts: true})
    : createTarget('productList', {...record, vendor: true});
}
