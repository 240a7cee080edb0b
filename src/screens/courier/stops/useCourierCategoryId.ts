import type {CourierCategoryParams} from '@/domain/booking/routeParams';
import {DomainConstants} from '@/domain/constants';
import {selectCategories} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

/** Some screens open a courier form without a category. It then books in the tenant's first courier category. */
export const useCourierCategoryId = (params: CourierCategoryParams | undefined) =>
  useAppSelector(
    state =>
      params?.data?.id ??
      selectCategories(state).find(each => each.redirect_to === DomainConstants.PICKUPANDDELIEVRY)?.id,
  );
