import type {Numeric} from '@/domain/flag';
import type {OrderSummary} from '@/domain/order/records';
import {statusActions, type StatusRules} from '@/domain/order/statusActions';
import {useTheme} from '@/theme/theme';
import {OrderButton} from './OrderButton';

export type UpdateOrderStatus = (order: OrderSummary, statusId: Numeric) => void;

type Props = {
  order: OrderSummary;
  rules: StatusRules;
  updateOrderStatus?: UpdateOrderStatus;
  disabled?: boolean;
  /** The status that is being requested for this order. Its button shows a spinner. */
  requestedId?: Numeric;
};

/** The buttons that change an order's status, for the parent to lay out. */
export function StatusButtons({order, rules, updateOrderStatus, disabled, requestedId}: Props) {
  const {danger, success} = useTheme();
  const colours = {reject: danger, accept: success, next: undefined};
  return statusActions(order.order_status, rules).map(({kind, label, id}) => (
    <OrderButton
      key={kind}
      label={label}
      colour={colours[kind]}
      disabled={disabled}
      isBusy={id === requestedId}
      onPress={() => updateOrderStatus?.(order, id)}
    />
  ));
}
