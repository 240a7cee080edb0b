/*
 * Chooses the labels and features of the order list from the app's layout number. The two option
 * sets are constants, so the hook returns the same object until the layout changes to one with
 * another set.
 */
import type {StringKey} from '@/languages/en';
import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import type {ImageMap} from '@/theme/images';

export type OrderListOptions = {
  title: StringKey;
  tabs: {type: 'active' | 'past'; title: StringKey}[];
  empty: StringKey;
  image?: keyof typeof ImageMap;
  showsItemCount: boolean;
  offersReturns: boolean;
  /** A review also rates the driver. */
  ratesDriver: boolean;
};

const orders: OrderListOptions = {
  title: 'MY_ORDERS',
  tabs: [
    {type: 'active', title: 'ACTIVE_ORDERS'},
    {type: 'past', title: 'PAST_ORDERS'},
  ],
  empty: 'NODATAFOUND',
  showsItemCount: true,
  offersReturns: true,
  ratesDriver: false,
};

const rides: OrderListOptions = {
  title: 'MYRIDES',
  tabs: [
    {type: 'active', title: 'ACTIVERIDES'},
    {type: 'past', title: 'PASTRIDES'},
  ],
  empty: 'NO_ORDERS_FOUND',
  image: 'noRides',
  showsItemCount: false,
  offersReturns: false,
  ratesDriver: true,
};

/** All designs share the list; the taxi design uses labels for rides. */
const designs: Record<number, OrderListOptions | undefined> = {4: rides};

/**
 * Layout 4 gives `rides`. A layout that isn't set is looked up as 0, which has no entry and so
 * falls back to `orders`, like other unlisted numbers.
 */
export const useListOptions = () => designs[useAppSelector(selectLayout) ?? 0] ?? orders;
