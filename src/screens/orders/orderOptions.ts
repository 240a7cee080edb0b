import type {StringKey} from '@/languages/en';
import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import type {ImageMap} from '@/theme/images';

/** What differs between designs in the order list and the review screen. */
export type OrderOptions = {
  title: StringKey;
  tabs: {type: 'active' | 'past'; title: StringKey}[];
  empty: StringKey;
  image?: keyof typeof ImageMap;
  showsItemCount: boolean;
  offersReturns: boolean;
  /** A review also rates the driver. */
  ratesDriver: boolean;
};

const orders: OrderOptions = {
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

const rides: OrderOptions = {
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

/** All designs share the order screens; the taxi design calls its orders rides. */
const designs: Record<number, OrderOptions | undefined> = {4: rides};

export const useOrderOptions = () => designs[useAppSelector(selectLayout) ?? 0] ?? orders;
