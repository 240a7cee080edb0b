/*
 * Keeps the order whose lines are offered for return and the line chosen from it. `open` loads an
 * order and thereby shows the picker, `toggle` changes the choice, and `confirm` fetches the
 * reasons and moves on to the return screen. Both requests go through the same `run`, whose `busy`
 * flag hides the picker meanwhile.
 */
import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import type {OrderRecord, OrderSummary, OrderVendorProduct} from '@/domain/order/records';
import {reasonOptions} from '@/domain/order/returns';
import {Strings} from '@/languages/strings';
import {useBusy} from '@/models/requests/useBusy';
import {openRoute} from '@/routing/navigate';
import {showError} from '@/utils/feedback/messages';

/** Lets the user choose a line of a past order, and opens the return screen with it. */
export function useReturnPicker() {
  const [order, setOrder] = useState<OrderRecord>();
  const [chosen, setChosen] = useState<OrderVendorProduct>();
  const {busy, run} = useBusy();

  async function openReturn(line: OrderVendorProduct) {
    const {data} = await Actions.getReturnProductrDetailData({return_ids: line.id, order_id: line.order_id});
    // Reached only if the request succeeded; a failure leaves the order and the choice, so the
    // picker reappears as it was. The `order` used below is still this render's value, not
    // undefined.
    setOrder(undefined);
    openRoute('returnOrder', {
      selectProductForRetrun: line,
      selectedOrderForReturn: data?.order ?? order,
      reasons: reasonOptions(data?.reasons),
    });
  }

  return {
    busy,
    // The picker would cover the screen's loader and still take presses.
    isVisible: order !== undefined && !busy,
    lines: order?.vendors?.[0]?.products ?? [],
    chosenId: chosen?.id,
    open: ({order_id, vendor_id}: OrderSummary) =>
      run(async () => {
        setOrder(requireData((await Actions.getReturnOrderDetailData({id: order_id, vendor_id})).data));
        setChosen(undefined);
      }),
    close: () => setOrder(undefined),
    // A second tap on the chosen line clears the choice, after which `confirm` shows a message.
    toggle: (line: OrderVendorProduct) => setChosen(line.id === chosen?.id ? undefined : line),
    confirm() {
      if (chosen) void run(() => openReturn(chosen));
      else showError(Strings.PLEASE_SELECT_RETURN_ORDER);
    },
  };
}
