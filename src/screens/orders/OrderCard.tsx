/*
 * Renders an order as a card: an optional arrival strip, vendor and order number, products,
 * payment and status, then the actions. It holds no state and changes nothing itself, since each
 * press goes to a callback from the parent. Which actions appear depends on two things: the
 * callbacks that were passed and the order's current status. The actions lie outside the large
 * pressable area, so using them doesn't also open the order.
 */
import {Image, Text, View} from 'react-native';
import {DashedLine} from '@/components/DashedLine';
import {FittedText} from '@/components/FittedText';
import {OrderButton} from '@/components/orders/OrderButton';
import {StatusButtons, type UpdateOrderStatus} from '@/components/orders/StatusButtons';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import {money} from '@/domain/money';
import type {OrderSummary} from '@/domain/order/records';
import {arrivalTime, isFinal, orderState} from '@/domain/order/status';
import {promptRules} from '@/domain/order/statusActions';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {textEnd} from '@/theme/direction';
import {ImageMap, PlaceholderImages} from '@/theme/images';
import {moderateScale, moderateScaleVertical, renderedTextSize, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  order: OrderSummary;
  /**
   * Affects only the line with the total; the products are listed either way.
   */
  showsItemCount: boolean;
  onPress: () => void;
  /**
   * Reached from a link that shows until the status is final, whichever other buttons the card
   * has.
   */
  onCancel: () => void;
  /** Adds a return button, unless the order was rejected. */
  onPressReturnOrder?: () => void;
  /** Adds buttons that change the status. A customer's own list has none. */
  updateOrderStatus?: UpdateOrderStatus;
};

/**
 * One size for both sides, so the full corner radius makes the logo round.
 */
const LOGO_SIZE = moderateScale(50);

/** A row of the order list: one vendor's share of an order. */
export function OrderCard({
  order,
  showsItemCount,
  onPress,
  onCancel,
  onPressReturnOrder,
  updateOrderStatus,
}: Props) {
  const card = useCardStyles();
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  const {vendor, order_status: status} = order;
  // An order without product details lists nothing and counts 0 items. The count is of lines, not
  // of pieces: two products with a quantity of 3 each count as 2.
  const items = order.product_details ?? [];
  // Needs both the callback and a status other than rejected. It also decides the layout, because
  // the status text must make room for the button.
  const canReturn = onPressReturnOrder && orderState(status?.current_status) !== 'rejected';
  // Without an arrival time the coloured strip at the top is left out.
  const arrival = arrivalTime(order);
  // With a return button the status text is fitted to 0.3 of the screen, 117 at a `width` of 390,
  // and otherwise to the full width. The product rows use their index as key because a title may
  // occur twice; they hold no state that could end up on the wrong row.
  return (
    <View style={styles.card}>
      <Tap onPress={onPress} activeOpacity={0.85}>
        {arrival ? (
          <Text style={styles.arrival}>
            {Strings.YOUR_ORDER_WILL_ARRIVE_BY} {arrival}
          </Text>
        ) : null}
        <View style={styles.content}>
          <View style={[card.row, styles.header]}>
            <Picture
              source={vendor?.logo}
              width={LOGO_SIZE}
              height={LOGO_SIZE}
              contentFit="contain"
              fallback={PlaceholderImages.dummyUser}
              style={styles.logo}
            />
            <Text numberOfLines={3} style={[card.title, styles.vendor]}>
              {vendor?.name}
            </Text>
            <View style={styles.number}>
              <Text style={[card.text, styles.alignEnd]}>
                {Strings.ORDER_ID}: #{order.order_number}
              </Text>
              <Text style={[card.caption, styles.alignEnd]}>{order.date_time}</Text>
            </View>
          </View>
          <DashedLine />
          <View style={styles.items}>
            {showsItemCount ? (
              <Text style={card.caption}>
                {Strings.TOTAL_ITEMS}: {items.length}
              </Text>
            ) : null}
            {items.map(({title, qty}, i) => (
              <View key={i} style={styles.item}>
                <Text style={[card.text, card.flex]}>{title}</Text>
                <Text style={[card.text, styles.quantity]}>x {qty || ''}</Text>
              </View>
            ))}
          </View>
          <View style={card.row}>
            <Image source={ImageMap.iconPayments} style={styles.icon} />
            <Text style={[card.caption, card.flex]}>
              {Strings.PAYMENT} : {order.payment_option_title}
            </Text>
            <Text style={styles.total}>{money(currency, order.payable_amount)}</Text>
          </View>
          <DashedLine />
          <FittedText
            width={canReturn ? width * 0.3 : width}
            style={[card.title, styles.status, canReturn && styles.besideButton]}
          >
            {status?.current_status?.title}
          </FittedText>
        </View>
      </Tap>
      {updateOrderStatus ? (
        <View style={styles.statusButtons}>
          <StatusButtons order={order} rules={promptRules} updateOrderStatus={updateOrderStatus} />
        </View>
      ) : null}
      {canReturn ? (
        <View style={styles.returnButton}>
          <OrderButton label={Strings.RETURNORDER} onPress={onPressReturnOrder} />
        </View>
      ) : null}
      {isFinal(status?.current_status) ? null : (
        <Tap onPress={onCancel} style={styles.cancel}>
          <Text style={styles.cancelText}>{Strings.CANCEL_ORDER}</Text>
        </Tap>
      )}
    </View>
  );
}

/**
 * Several styles depend on each other. `returnButton` is positioned absolutely, so it takes no
 * space in the card: `besideButton` narrows the status to 40% and gives it a larger bottom margin,
 * and must come after `status` in the style array to win. The negative top margin of `cancel`
 * equals the bottom margin of `status`, so the link moves up against the text while keeping its
 * touch height of 44. In the header, `flexWrap` and the vendor's minimum width let the order
 * number drop to a second line when the text is large.
 */
const useStyles = makeStyles(t => ({
  card: {
    borderWidth: 1,
    borderColor: t.border,
    borderRadius: t.radius.lg,
    overflow: 'hidden',
    backgroundColor: t.surface,
  },
  arrival: {
    ...t.type('bold', 12, t.onPrimary),
    paddingHorizontal: moderateScale(14),
    paddingVertical: moderateScaleVertical(8),
    backgroundColor: t.primary,
  },
  content: {
    paddingHorizontal: moderateScale(14),
    paddingTop: moderateScaleVertical(12),
    gap: moderateScaleVertical(8),
  },
  logo: {borderRadius: t.radius.full},
  header: {flexWrap: 'wrap'},
  vendor: {flex: 1, minWidth: renderedTextSize(60)},
  number: {maxWidth: '45%', marginStart: 'auto', alignItems: 'flex-end'},
  alignEnd: {textAlign: textEnd},
  items: {gap: moderateScaleVertical(4)},
  item: {flexDirection: 'row', gap: moderateScale(12)},
  quantity: {flexShrink: 0},
  icon: {width: 20, height: 20, tintColor: t.textMuted, resizeMode: 'contain'},
  total: t.type('bold', 14, t.accent),
  status: {marginTop: moderateScaleVertical(4), marginBottom: moderateScaleVertical(12)},
  statusButtons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: moderateScale(10),
    paddingHorizontal: moderateScale(14),
    paddingBottom: moderateScaleVertical(12),
  },
  besideButton: {width: '40%', marginTop: 12, marginBottom: 22},
  returnButton: {position: 'absolute', end: moderateScale(14), bottom: 12, maxWidth: '55%'},
  cancel: {
    marginTop: -moderateScaleVertical(12),
    alignSelf: 'flex-start',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: moderateScale(14),
  },
  cancelText: t.type('medium', 12, t.danger),
}));
