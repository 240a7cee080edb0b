/*
 * Lays out an order card: customer and total, a scrolling strip of product thumbnails, the payment
 * method, and the status row. The order supplies all the text except the currency, which comes
 * from the store. A press anywhere on the card's own surface runs the same onPress, while the tab
 * props and the caller's buttons pass straight through to OrderStatusRow, which decides whether
 * those buttons appear.
 */
import type {ReactNode} from 'react';
import {Image, Pressable, ScrollView, Text, View} from 'react-native';
import {DashedLine} from '@/components/DashedLine';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import {money} from '@/domain/money';
import type {OrderSummary} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {OrderStatusRow, type OrderTabProps} from './OrderStatusRow';

/**
 * The tab props are collected by the rest parameter and forwarded together, so a new one in
 * OrderTabProps reaches the status row without a change here.
 */
type Props = OrderTabProps & {
  data: OrderSummary;
  /**
   * If left out, the header is drawn as a plain view and isn't announced as a button.
   */
  onPress?: () => void;
  /** The buttons beside the status. */
  children: ReactNode;
};

/**
 * Scaled once when the module loads, and used for both width and height so that the full radius
 * gives a circle.
 */
const THUMBNAIL_SIZE = moderateScale(48);

/** What the owner's order cards have in common. */
export function OrderCardBody({data: order, onPress, children, ...tab}: Props) {
  const card = useCardStyles();
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  // The whole card reacts to a touch, but only its header is a button: buttons cannot be nested.
  const touchArea = {onPress, accessible: false, tabIndex: -1} as const;
  // Built once because either a Tap or a View wraps it below. The fragment lets its two parts be
  // direct children of that wrapper, whose row layout then places the total beside the customer.
  const header = (
    <>
      <View style={card.flex}>
        <Text numberOfLines={TITLE_LINES} style={card.title}>
          {order.user_name}
        </Text>
        <Text style={card.text}>#{order.order_number}</Text>
        <Text style={card.caption}>{order.date_time}</Text>
      </View>
      <Text style={card.title}>{money(currency, order.payable_amount)}</Text>
    </>
  );
  // The outer Pressable catches touches that no inner control takes. The thumbnail strip repeats
  // the same touch props on its own Pressable, so a tap there still opens the order while a drag
  // scrolls. An order without product_details leaves the strip empty.
  return (
    <Pressable {...touchArea} style={styles.body}>
      {onPress ? (
        <Tap onPress={onPress} activeOpacity={1} style={styles.header}>
          {header}
        </Tap>
      ) : (
        <View style={styles.header}>{header}</View>
      )}
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {/* A touch must start on a child of the scroll view, or the card would keep it from scrolling. */}
        <Pressable {...touchArea} style={styles.thumbnails}>
          {order.product_details?.map(({image_path, qty}, i) => (
            <View key={i} style={styles.thumbnail}>
              <Picture
                source={image_path}
                width={THUMBNAIL_SIZE}
                height={THUMBNAIL_SIZE}
                style={styles.picture}
              />
              <Text style={styles.quantity}>x{qty}</Text>
            </View>
          ))}
        </Pressable>
      </ScrollView>
      <View style={styles.payment}>
        <Image source={ImageMap.iconPayments} style={[card.icon, styles.paymentIcon]} />
        <Text style={[card.caption, card.flex]}>
          {Strings.PAYMENT} : <Text style={card.text}>{order.payment_option_title}</Text>
        </Text>
      </View>
      <DashedLine />
      <OrderStatusRow order={order} {...tab}>
        {children}
      </OrderStatusRow>
    </Pressable>
  );
}

/**
 * The thumbnail's padding of 2 at the top and 8 at the end leaves room for the quantity badge,
 * which sits in that corner and overlaps the picture's edge. The badge needs overflow hidden
 * because iOS otherwise doesn't clip a Text background to its rounded corners. Its minimum width
 * of 22 keeps a short text such as "x1" from making it too narrow.
 */
const useStyles = makeStyles(t => ({
  body: {padding: moderateScale(14), gap: moderateScaleVertical(10)},
  header: {flexDirection: 'row', gap: moderateScale(12)},
  thumbnails: {flexDirection: 'row', gap: moderateScale(6)},
  thumbnail: {paddingTop: 2, paddingEnd: 8},
  picture: {borderRadius: t.radius.full},
  quantity: {
    ...t.type('bold', 10, t.onPrimary),
    position: 'absolute',
    top: 0,
    end: 0,
    minWidth: 22,
    paddingHorizontal: 4,
    paddingVertical: 3,
    borderRadius: t.radius.full,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: t.primary,
  },
  payment: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(8)},
  paymentIcon: {tintColor: t.textMuted},
}));
