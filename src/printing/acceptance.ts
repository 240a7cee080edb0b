import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import type {OrderStatus} from '@/domain/order/records';
import {orderState} from '@/domain/order/status';
import type {PrintJob} from './receiptJobs';

type Acceptance = {is: 'accepted' | 'pending' | 'rejected'; status: OrderStatus};

/** Asks the back end whether a store has accepted an order. Rejects if it doesn't say. */
export async function readAcceptance({id, vendor_id}: PrintJob): Promise<Acceptance> {
  const {data} = await Actions.getOrderDetail({
    order_id: id,
    vendor_id,
    new_dispatch_traking_url: null,
  });
  const own = data?.vendors?.find(each => Number(each.vendor_id) === Number(vendor_id));
  const status = requireData((own ?? data?.vendors?.[0])?.order_status);
  const state = orderState(requireData(status.current_status));
  return {is: state === 'placed' ? 'pending' : state === 'rejected' ? 'rejected' : 'accepted', status};
}
