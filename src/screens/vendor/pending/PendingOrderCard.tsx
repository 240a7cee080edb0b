import {View} from 'react-native';
import {StatusButtons, type UpdateOrderStatus} from '@/components/orders/StatusButtons';
import type {Numeric} from '@/domain/flag';
import type {OrderSummary} from '@/domain/order/records';
import {promptRules} from '@/domain/order/statusActions';
import {makeStyles} from '@/theme/styles';
import {CARD_GAP} from '../cardList';
import {orderKey} from '../changeOrderStatus';
import {OrderCardBody} from '../OrderCardBody';
import type {OrderTabProps} from '../OrderStatusRow';

export type StatusRequest = {order: OrderSummary; statusId: Numeric};

type Props = OrderTabProps & {
  data: OrderSummary;
  onPress?: () => void;
  updateOrderStatus?: UpdateOrderStatus;
  /** The status change in flight, for this or another order. */
  request?: StatusRequest;
};

/** An order that waits for the owner's answer. */
export function PendingOrderCard({updateOrderStatus, request, ...body}: Props) {
  const styles = useStyles();
  const isOwnRequest = request !== undefined && orderKey(request.order) === orderKey(body.data);
  return (
    <View style={styles.card}>
      <OrderCardBody {...body}>
        <StatusButtons
          order={body.data}
          rules={promptRules}
          updateOrderStatus={updateOrderStatus}
          disabled={request !== undefined}
          requestedId={isOwnRequest ? request.statusId : undefined}
        />
      </OrderCardBody>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  card: {
    marginBottom: CARD_GAP,
    borderRadius: t.radius.lg,
    backgroundColor: t.surface,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
  },
}));
