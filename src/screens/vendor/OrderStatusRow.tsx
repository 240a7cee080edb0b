/*
 * Shows an order's status, then picks the controls beside it from the title of the selected tab.
 * Active and scheduled tabs get the caller's buttons, plus a tracking link if the order has a URL
 * and isn't a courier job. The past tab gets a return button instead. With no tab at all, the
 * caller's buttons appear without the tracking link, and any other title leaves the status alone.
 */
import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {OrderButton} from '@/components/orders/OrderButton';
import {Tap} from '@/components/Tap';
import {DomainConstants} from '@/domain/constants';
import type {OrderSummary} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {mix, readableColourOn} from '@/theme/contrast';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** For a card in a tabbed order list. */
export type OrderTabProps = {
  /** The title of the tab. */
  selectedTab?: string;
  /**
   * Used on the past orders tab only. It receives no order, so the caller must bind the one it
   * means.
   */
  onPressReturnOrder?: () => void;
};

type Props = OrderTabProps & {order: OrderSummary; children: ReactNode};

const STATUS_COLOUR = '#FF972E';

/** An order's status and the buttons that its tab allows. The buttons wrap if they don't fit beside it. */
export function OrderStatusRow({order, selectedTab, onPressReturnOrder, children}: Props) {
  const styles = useStyles();
  const title = order.order_status?.current_status?.title;
  const url = order.dispatch_traking_url;
  // Tabs are recognised by their display text, so the caller has to pass the same Strings entry
  // and not a key or an index.
  const isOpenTab = selectedTab === Strings.ACTIVE_ORDERS || selectedTab === Strings.SCHEDULED_ORDERS;
  // The first product decides for the whole order. An order without products doesn't count as a
  // courier job.
  const isCourierJob = order.product_details?.[0]?.category_type === DomainConstants.PICKUPANDDELIEVRY;
  return (
    <View style={styles.row}>
      {title ? <Text style={styles.status}>{title}</Text> : null}
      {isOpenTab && url && !isCourierJob ? (
        <Tap onPress={() => openRoute('webViewScreen', {title: Strings.TRACKDETAIL, url})}>
          <Text style={styles.track}>{Strings.TRACK_ORDER2}</Text>
        </Tap>
      ) : null}
      <View style={[styles.row, styles.buttons]}>
        {!selectedTab || isOpenTab ? children : null}
        {selectedTab === Strings.PAST_ORDERS ? (
          <OrderButton label={Strings.RETURNORDER} onPress={onPressReturnOrder} />
        ) : null}
      </View>
    </View>
  );
}

const useStyles = makeStyles(t => {
  // Computed before the styles because it serves twice: as the chip's background, and as the
  // colour against which the status text must be readable.
  const statusTint = mix(STATUS_COLOUR, t.surface, 0.12);
  const chip = {paddingHorizontal: 10, paddingVertical: 6, borderRadius: t.radius.sm};
  return {
    row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: moderateScale(8)},
    buttons: {flexGrow: 1, flexShrink: 1, justifyContent: 'flex-end'},
    status: {
      ...t.type('bold', 11, readableColourOn(statusTint, STATUS_COLOUR, {keepHue: true})),
      ...chip,
      overflow: 'hidden',
      backgroundColor: statusTint,
    },
    track: {...t.type('medium', 11, t.accent), ...chip, borderWidth: 1, borderColor: t.accent},
  };
});
