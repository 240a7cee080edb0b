import dayjs from 'dayjs';
import {Text, View} from 'react-native';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {Tap} from '@/components/Tap';
import {money} from '@/domain/money';
import type {OrderSummary} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {hitSlopProp} from '@/theme/common';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  data: OrderSummary;
  /** The title of the order list's tab. */
  selectedTab?: string;
  onPress?: () => void;
  onPressRateOrder?: () => void;
};

/** Isolated as left-to-right text; in Arabic the day would move to the end. */
const dateText = (time: string) => `\u2066${dayjs(time).format('DD MMM,YYYY h:mm A')}\u2069`;

/** An older order card. Its status and payment lines are the same for every order. */
export function VendorOrderCardLegacy({data: order, selectedTab, onPress, onPressRateOrder}: Props) {
  const card = useCardStyles();
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  const isPast = selectedTab === Strings.PAST_ORDERS;
  const line = (label: string, value: string | number | null | undefined) => (
    <Text style={[card.caption, styles.line]}>
      {label} : <Text style={card.text}>{value}</Text>
    </Text>
  );
  return (
    <View style={[card.card, styles.frame]}>
      <View style={[card.card, styles.frame]}>
        <View style={styles.row}>
          {line(Strings.ORDER_ID, order.order_number)}
          {isPast ? null : (
            <Tap onPress={onPress} hitSlop={hitSlopProp}>
              <Text style={card.link}>
                {selectedTab === Strings.ACTIVE_ORDERS ? Strings.VIEW_DETAIL : Strings.REPLACE_ORDERS}
              </Text>
            </Tap>
          )}
        </View>
        {line(Strings.TOTAL_AMOUNT, money(currency, order.payable_amount))}
        {line(Strings.TOTAL_ITEMS, order.order_item_count)}
        {line(Strings.DATE_AND_TIME, order.created_at && dateText(order.created_at))}
        {line(Strings.ORDER_STATUS, Strings.ORDER_ACTIVE)}
        {line(Strings.PAYMENT, Strings.CASH_ON_DELIVERY)}
      </View>
      {isPast ? (
        <View style={[styles.row, styles.actions]}>
          <IconTextButton btnText={Strings.REORDER} containerStyle={styles.reorder} textStyle={card.link} />
          <Tap onPress={onPressRateOrder} hitSlop={hitSlopProp}>
            <Text style={card.link}>{Strings.RATE_ORDER}</Text>
          </Tap>
        </View>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  frame: {gap: moderateScale(8), padding: moderateScale(10), borderWidth: 1, borderColor: t.border},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: moderateScale(8)},
  actions: {flexWrap: 'wrap'},
  line: {flexShrink: 1},
  reorder: {minWidth: moderateScale(120), backgroundColor: t.tint},
}));
