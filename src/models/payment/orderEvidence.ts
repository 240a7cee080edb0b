import {Actions} from '@/actions/actions';
import type {OrderSummary} from '@/domain/order/records';
import type {Payment} from '@/domain/payment/attempt';
import type {Evidence} from './purpose';

async function fetchLatestRows(): Promise<OrderSummary[]> {
  // Past orders too: by now the order may have been delivered or rejected.
  const lists = (['active', 'past', 'schedule'] as const).map(type =>
    Actions.getOrderListing({limit: 10, page: 1, type}),
  );
  const rows = (await Promise.all(lists)).flatMap(({data}) => data?.data ?? []);
  // A scheduled order may also be in the list of active orders.
  return [...new Map(rows.map(row => [`${row.order_id} ${row.vendor_id}`, row])).values()];
}

/** Ids may arrive as text. */
const idOf = (row: OrderSummary) => Number(row.order_id) || 0;

export const fetchNewestOrderId = async () => Math.max(0, ...(await fetchLatestRows()).map(idOf));

/**
 * Evidence for a call that creates an order: an order with a higher id than any before the call. `recognise` gets
 * the rows of one such order, one per vendor, and returns the call's result if it is the right one.
 */
export const orderEvidence = <Request, Result>(
  recognise: (rows: [OrderSummary, ...OrderSummary[]], payment: Payment<Request>) => Result | undefined,
): Evidence<Request, Result> => ({
  readBaseline: fetchNewestOrderId,
  async find(payment, baseline) {
    const newRows = (await fetchLatestRows()).filter(row => idOf(row) > Number(baseline));
    return newRows
      .map(row =>
        recognise([row, ...newRows.filter(other => other !== row && idOf(other) === idOf(row))], payment),
      )
      .find(result => result !== undefined);
  },
});
