import type {Vendor} from '@/domain/catalogue/vendor';
import {DomainConstants as D} from '@/domain/constants';
import {isSet} from '@/domain/flag';
import type {RouteParams} from './params';
import type {RouteName} from './routes';
import type {HomeBanner, HomeCategory} from '@/domain/home/records';

// Where a tap leads. The back end names a kind of target with each category and banner; which screen that is
// depends on where the tap happened.

/** Where a tap leads. */
export type Target = {
  route: RouteName;
  params?: {data: object};
  /** A further screen, even when one of that name is open already. */
  push?: true;
};

export type Context = {from: 'home' | 'tabBar'; signedIn: boolean};

type DataOf<Name extends RouteName> =
  NonNullable<RouteParams[Name]> extends {data?: infer Data} ? NonNullable<Data> : never;

const to = <Name extends RouteName>(route: Name, data: DataOf<Name>): Target => ({route, params: {data}});

type Rule = (category: HomeCategory) => Target | undefined;

const products = ({id, name}: HomeCategory) => to('productList', {id, name, fetchOffers: true});
/** The tab bar lies over any screen, perhaps over another list of products. */
const moreProducts: Rule = category => ({...products(category), push: true});
const nowhere: Rule = () => undefined;

const everywhere: Record<string, Rule> = {
  [D.VENDOR]: category => to('vendor', category),
  [D.PRODUCT]: products,
  [D.CATEGORY]: products,
  [D.SUBCATEGORY]: item => to('VendorDetail', {item}),
  [D.CELEBRITY]: () => to('celebrity', {}),
  [D.DISPATCHER]: nowhere,
};

const rules: Record<Context['from'], Record<string, Rule | undefined>> = {
  home: {
    ...everywhere,
    [D.ONDEMANDSERVICE]: products,
    [D.LAUNDRY]: products,
    [D.BRAND]: category => to('categoryBrands', category),
    [D.PICKUPANDDELIEVRY]: category => to('addAddress', {...category, pickup_taxi: true}),
  },
  tabBar: {
    ...everywhere,
    [D.PRODUCT]: moreProducts,
    [D.CATEGORY]: moreProducts,
    [D.ONDEMANDSERVICE]: nowhere,
    [D.LAUNDRY]: nowhere,
    [D.BRAND]: () => to('brands', {}),
    // Some goods may not be sent: such a category shows its notice first.
    [D.PICKUPANDDELIEVRY]: category =>
      to(Number(category.warning_page_id) === 2 ? 'delivery' : 'homeScreenCourier', category),
  },
};

/** For home categories, and for the vendors that some home pages show beside them: those name no kind of target. */
export function targetOf(record: HomeCategory | Vendor, {from, signedIn}: Context): Target | undefined {
  if ('redirect_to' in record && record.redirect_to) {
    if (record.redirect_to === D.PICKUPANDDELIEVRY && !signedIn) return {route: 'outerScreen'};
    const rule = rules[from][record.redirect_to];
    if (rule) return rule(record);
  }
  return from === 'home' ? vendorTarget(record) : undefined;
}

/** A vendor opens with its menu, a large one with the headings of it. */
export const vendorTarget = (vendor: Vendor | HomeCategory, category?: {slug?: string}): Target =>
  isSet(vendor.is_show_category)
    ? to('VendorDetail', {item: vendor, rootProducts: true})
    : to('productList', {
        id: vendor.id,
        name: vendor.name,
        vendor: true,
        isVendorList: true,
        fetchOffers: true,
        category_slug: category?.slug,
      });

/** Many banners only say something. */
export function bannerTarget({
  redirect_to,
  redirect_id,
  redirect_name,
  category,
}: HomeBanner): Target | undefined {
  const id = Number(redirect_id);
  if (!id) return undefined;
  const record = {id, name: redirect_name ?? ''};
  if (redirect_to === D.VENDOR) return to('productList', {...record, vendor: true, fetchOffers: true});
  if (redirect_to !== D.CATEGORY) return undefined;
  return category?.type?.title === D.VENDOR
    ? to('vendor', {...record, slug: category.slug})
    : to('productList', {...record, fetchOffers: true});
}
