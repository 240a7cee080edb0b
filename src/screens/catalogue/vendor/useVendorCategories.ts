import {useEffect, useEffectEvent} from 'react';
import {Actions} from '@/actions/actions';
import type {VendorDetailParams} from '@/domain/catalogue/routeData';
import {rowsOf} from '@/domain/catalogue/rows';
import type {VendorCategory} from '@/domain/catalogue/vendor';
import {DomainConstants} from '@/domain/constants';
import {usePages} from '@/models/lists/usePages';
import {openTarget} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import type {CategoryRule} from './categoryTargets';

/** The categories of a vendor's menu, or the subcategories of a home category. */
export function useVendorCategories(params: VendorDetailParams, getTarget: CategoryRule) {
  const {item} = params;
  const id = item?.id ?? params.id ?? 0;
  const isSubcategory = item && 'redirect_to' in item && item.redirect_to === DomainConstants.SUBCATEGORY;
  const loadCategories = isSubcategory ? loadSubcategories : loadMenuCategories;

  const pages = usePages<VendorCategory>(async page => (page === 1 ? loadCategories(id) : []));
  const reset = useEffectEvent(() => void pages.reset());
  useEffect(() => reset(), [id, isSubcategory]);

  return {
    pages,
    title: item?.name || params.name,
    /** Undefined if the screen shows subcategories. */
    vendor: isSubcategory ? undefined : item,
    openCategory: (category: VendorCategory) =>
      openTarget({...getTarget(category, params, selectSignedIn(AppStore.getState())), push: true}),
  };
}

/** For subcategories, the category endpoint returns a plain array, not a page. */
async function loadSubcategories(id: number) {
  const {data} = await Actions.getDataByCategoryId([id], {limit: 12, page: 1}, {groups: ['base']});
  return rowsOf(data?.listData) as VendorCategory[];
}

const loadMenuCategories = async (vendor_id: number) =>
  (await Actions.getVendorDetail({vendor_id})).data ?? [];
