/*
 * Fills the tracking sheet from a loaded job: order number and cancel link, time and status,
 * stops, driver card, invoice. It only reads the job and the flags worked out by
 * `useRideTracking`; its single action opens the cancellation sheet. The currency sign comes from
 * the store and is put before each amount.
 */
import {Image, Text, View} from 'react-native';
import {SearchingDriversAnimation} from '@/components/booking/SearchingDriversAnimation';
import {useBookingStyles} from '@/components/booking/styles';
import {DividerLine} from '@/components/DividerLine';
import {Tap} from '@/components/Tap';
import {invoiceRows, statusLabel} from '@/domain/booking/job';
import type {Numeric} from '@/domain/flag';
import {currencySign} from '@/domain/money';
import type {DispatchTracking} from '@/domain/order/records';
import {formatDateTime} from '@/languages/formatDateTime';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';
import {DriverPanel} from './DriverPanel';
import type {RideTracking} from './useRideTracking';

/**
 * The intersection narrows `job` to a loaded one, so the parent must check it before rendering and
 * nothing here has to handle its absence.
 */
type Props = RideTracking & {job: DispatchTracking};

/** The content of the tracking sheet: summary, stops, driver and invoice. */
export function RidePanels({job, orderNumber, cancellation, ...ride}: Props) {
  const styles = useStyles();
  const shared = useBookingStyles();
  const sign = currencySign(useAppSelector(selectCurrency));
  // A null, missing or zero number gives an empty text, not a sign on its own. With the sign "$",
  // 12.5 becomes "$ 12.5"; the amount is not rounded or padded.
  const moneyText = (amount: Numeric | null | undefined) => (amount ? `${sign} ${amount}` : '');
  const {order, order_details: details} = job;
  // Used only when there is no `cancelledTitle`, which takes precedence in the status text. The
  // label is a key of `Strings`, so an absent one must be caught before the lookup.
  const label = statusLabel(job);
  // A scheduled time replaces the creation time, and the caption above it appears only in that
  // case, so the reader can tell which of the two is shown.
  const time = ride.scheduledFor ?? details?.created_at;
  return (
    <>
      <View style={[shared.row, shared.wrap]}>
        <Text style={[shared.title, styles.orderNumber]}>
          {orderNumber ? `${Strings.ORDER_ID}: #${orderNumber}` : ''}
        </Text>
        {ride.canCancel ? (
          <Tap onPress={cancellation.open} hitSlop={12}>
            <Text style={styles.cancel}>{Strings.CANCEL_ORDER}</Text>
          </Tap>
        ) : null}
      </View>
      <View style={shared.row}>
        <View style={shared.flex}>
          {ride.scheduledFor ? <Text style={shared.caption}>{Strings.SEHEDLEDFOR}</Text> : null}
          <Text style={shared.text}>{time ? formatDateTime(time, 'long') : ''}</Text>
          <Text style={shared.caption}>{order?.unique_id ? `#${order.unique_id}`.toUpperCase() : ''}</Text>
        </View>
        <View style={styles.end}>
          <Text style={shared.amount}>{moneyText(details?.payable_amount)}</Text>
          <Text style={shared.link}>{ride.cancelledTitle ?? (label && Strings[label])}</Text>
        </View>
      </View>
      {order?.task_description ? (
        <View>
          <Text style={shared.caption}>{Strings.DRIVER_DETAILS}:</Text>
          <Text style={shared.text}>{order.task_description}</Text>
        </View>
      ) : null}
      <DividerLine />
      {ride.isWaiting ? <SearchingDriversAnimation /> : null}
      {job.tasks?.map((task, i) => (
        <View key={i} style={shared.row}>
          <View style={styles.marker}>
            {i === 0 ? <View style={styles.dot} /> : <Image source={ImageMap.location2} style={styles.pin} />}
          </View>
          <Text style={styles.address}>{task.address}</Text>
        </View>
      ))}
      {job.agent_location ? <DriverPanel job={job} /> : <DividerLine />}
      {invoiceRows(job).map(row => {
        // Rows are told apart by label: TOTAL gets the title style, DISCOUNT the accent colour,
        // and others `false`, which React Native ignores in a style array. The label is also the
        // React key and the `Strings` key, so it must be unique within the invoice.
        const emphasis = row.label === 'TOTAL' ? shared.title : row.label === 'DISCOUNT' && styles.discount;
        return (
          <View key={row.label} style={shared.row}>
            <Text style={[shared.text, shared.flex, emphasis]}>{Strings[row.label]}</Text>
            <Text style={[shared.text, emphasis]}>{moneyText(row.amount)}</Text>
          </View>
        );
      })}
    </>
  );
}

/**
 * `address` needs `flex: 1` to take the width left by the marker and wrap there. The fixed marker
 * width keeps addresses aligned, although the dot and the pin differ in size.
 */
const useStyles = makeStyles(t => ({
  orderNumber: {flexGrow: 1, flexShrink: 1},
  cancel: t.type('medium', 12, t.danger),
  end: {alignItems: 'flex-end'},
  marker: {width: 18, alignItems: 'center'},
  dot: {width: 8, height: 8, borderRadius: t.radius.full, backgroundColor: t.accent},
  pin: {width: 16, height: 16, tintColor: t.text},
  address: {...t.type('regular', 12), flex: 1},
  discount: {color: t.accent},
}));
