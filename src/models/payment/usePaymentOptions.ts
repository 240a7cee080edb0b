import {Actions} from '@/actions/actions';
import {useRequest} from '@/models/requests/useRequest';

/** Loads one of the tenant's lists of payment methods. */
export const usePaymentOptions = (list: 'cart' | 'wallet' | 'pickup_delivery') =>
  useRequest(async () => {
    const headers = list === 'pickup_delivery' ? ({groups: ['code']} as const) : undefined;
    return (await Actions.getListOfPaymentMethod([list], undefined, headers)).data ?? [];
  });
