import {Text, View} from 'react-native';
import {OrderButton} from '@/components/orders/OrderButton';
import {StatusButtons, type UpdateOrderStatus} from '@/components/orders/StatusButtons';
import type {Numeric} from '@/domain/flag';
import type {OrderSummary} from '@/domain/order/records';
import {storeRules} from '@/domain/order/statusActions';
import {Strings} from '@/languages/strings';
import {StartPrinting} from '@/printing/PrintQueue';
import {readableColourOn} from '@/theme/contrast';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CARD_GAP} from '../cardList';
import {receiptOf} from '../changeOrderStatus';
import {OrderCardBody} from '../OrderCardBody';
import type {OrderTabProps} from '../OrderStatusRow';

type Props = OrderTabProps & {
  data: OrderSummary;
  onPress?: () => void;
  updateOrderStatus?: UpdateOrderStatus;
  /** True if a printer is saved. */
  isBleDevice?: boolean;
  /** The store whose products a receipt lists. */
  storeId?: Numeric;
};

const PRINT_COLOUR = '#1A6FC4';
const SERVICE_MODE_COLOUR = '#93DCEF';

/** An order of the selected store. */
export function VendorOrderCard({updateOrderStatus, isBleDevice, storeId, ...body}: Props) {
  const styles = useStyles();
  const order = body.data;
  const {luxury_option_name: serviceMode, scheduled_date_time: scheduledFor} = order;
  return (
    <View style={styles.card}>
      {serviceMode || scheduledFor ? (
        <View style={styles.tags}>
          {serviceMode ? <Text style={styles.serviceMode}>{serviceMode}</Text> : null}
          {scheduledFor ? (
            <View style={styles.schedule}>
              <Text style={styles.scheduled}>{Strings.SCHEDULED}</Text>
              <Text style={styles.date}>{scheduledFor}</Text>
            </View>
          ) : null}
        </View>
      ) : null}
      <OrderCardBody {...body}>
        <StatusButtons order={order} rules={storeRules} updateOrderStatus={updateOrderStatus} />
        {isBleDevice ? (
          <OrderButton
            label={Strings.PRINT}
            colour={PRINT_COLOUR}
            onPress={() => void StartPrinting(receiptOf(order, storeId))}
          />
        ) : null}
      </OrderCardBody>
    </View>
  );
}

const useStyles = makeStyles(t => {
  const tag = (backgroundColor: string) =>
    ({
      ...t.type('bold', 10, readableColourOn(backgroundColor, '#FFFFFF')),
      paddingHorizontal: 8,
      paddingVertical: 3,
      borderRadius: t.radius.xs,
      overflow: 'hidden',
      backgroundColor,
    }) as const;
  const row = {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8} as const;
  return {
    card: {
      marginBottom: CARD_GAP,
      borderWidth: 1,
      borderColor: t.border,
      borderRadius: t.radius.lg,
      overflow: 'hidden',
      backgroundColor: t.surface,
    },
    tags: {
      ...row,
      justifyContent: 'space-between',
      paddingHorizontal: moderateScale(14),
      paddingVertical: 8,
      backgroundColor: t.tint,
    },
    serviceMode: tag(SERVICE_MODE_COLOUR),
    schedule: row,
    scheduled: tag(t.success),
    date: t.type('medium', 11, t.accent),
  };
});
