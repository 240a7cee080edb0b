/*
 * Shows how far an order has come: the driver's contact card, a live map, and one of three status
 * blocks. The order record decides which parts appear, while the driver's position comes in as a
 * separate prop, so the marker can move without a new record. Each part has its own condition and
 * is left out when its data is missing, so the component may render nothing. Status is read from
 * the first vendor only.
 */
import {Text, View} from 'react-native';
import {Animation} from '@/components/loaders/Animation';
import {RouteMap} from '@/components/places/RouteMap';
import type {OrderRecord, OrderVendor} from '@/domain/order/records';
import {arrivalTime, orderState} from '@/domain/order/status';
import {stopsOf} from '@/domain/order/tracking';
import {Strings} from '@/languages/strings';
import {useDirections} from '@/models/places/useDirections';
import type {Point} from '@/platform/position/types';
import {LoaderAnimations} from '@/theme/animations';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {gutter, height, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {ContactCard} from './ContactCard';
import {DispatcherStepIndicator} from './DispatcherStepIndicator';

/** The driver, the map and the delivery steps, as far as they are known. */
export function OrderProgress({order, driver}: {order: OrderRecord; driver: Point | undefined}) {
  const {card} = useCardStyles();
  const styles = useStyles();
  const job = order.order_data;
  const first = order.vendors?.[0];
  const state = orderState(first?.order_status?.current_status);
  // The stops serve three purposes: they are the input for the directions, the pins on the map and
  // the test for showing the map at all.
  const stops = stopsOf(job);
  const hasDriverLocation = Boolean(job?.agent_location?.lat);
  // A hook has to run on every render, so the condition sits in its argument: until the record has
  // an agent latitude and a driver position is known, it gets an empty list in place of the stops.
  const route = useDirections(hasDriverLocation && driver ? stops : []);
  // The contact card needs the job to be "assigned", while the map needs a driver position and at
  // least one stop, so either can appear without the other. The blocks below exclude one another:
  // "placed" shows the waiting card, "rejected" the reason, and any other state the steps,
  // provided there is a tracking URL. The check on first keeps the waiting card away from an order
  // without vendors.
  return (
    <>
      {hasDriverLocation && job?.order?.status === 'assigned' ? (
        <View style={card}>
          <ContactCard
            image={job.agent_image}
            name={job.order.name}
            caption={Strings.DRIVER}
            phone={job.order.phone_number}
          />
        </View>
      ) : null}
      {hasDriverLocation && driver && stops.length ? (
        <RouteMap
          stops={stops}
          route={route}
          markers={[
            ...stops.map((at, i) => ({
              key: `stop ${i}`,
              coordinate: at,
              image: ImageMap.icDestination,
              isPin: true,
            })),
            {key: 'driver', coordinate: driver, image: ImageMap.icScooter, animated: true},
          ]}
          style={styles.map}
        />
      ) : null}
      {first && state === 'placed' ? <AwaitingAcceptance /> : null}
      {state === 'rejected' ? (
        <View style={card}>
          <Text style={styles.rejected}>
            {first?.order_status?.current_status?.title || Strings.REJECTED}
          </Text>
        </View>
      ) : null}
      {first?.dispatch_traking_url && state !== 'placed' && state !== 'rejected' ? (
        <Steps vendor={first} />
      ) : null}
    </>
  );
}

/** The layers of the hourglass animation that take the tenant's colour. */
const SAND_LAYERS = [
  'right sand',
  'left sand',
  'right sand 2',
  'left sand 2',
  'right top sand 2',
  'left top sand 2',
  'top left sand 1',
  'top left sand 2',
  'right fallin sand',
  'bottom cyrcle 12',
  'bottom cyrcle 11',
  'left fallin sand 2',
  'top right sand 1',
];

/**
 * A card with an hourglass in the tenant's accent colour above the waiting text. It takes no
 * props, so it can be used without an order. The tint is limited to the layers in SAND_LAYERS;
 * those strings are names inside the animation, so their odd spellings have to stay.
 */
export function AwaitingAcceptance() {
  const {card} = useCardStyles();
  const {accent} = useTheme();
  const styles = useStyles();
  return (
    <View style={[card, styles.waiting]}>
      <Animation
        source={LoaderAnimations.loaderFive}
        tint={accent}
        layers={SAND_LAYERS}
        style={styles.hourglass}
      />
      <Text style={styles.wait}>{Strings.WAITINGTOACCEPT}</Text>
    </View>
  );
}

/**
 * The step indicator receives the whole vendor, while the text below it shows the last entry of
 * vendor_dispatcher_status, which makes the order of that list matter. An empty or missing list
 * gives an empty text, and without an arrival time that line is left out.
 */
function Steps({vendor}: {vendor: OrderVendor}) {
  const card = useCardStyles();
  const styles = useStyles();
  const arrival = arrivalTime(vendor);
  return (
    <View style={[card.card, styles.steps]}>
      <DispatcherStepIndicator dispatcherStatus={vendor} />
      <Text style={styles.step}>{vendor.vendor_dispatcher_status?.at(-1)?.status_data?.driver_status}</Text>
      {arrival ? (
        <Text style={card.text}>
          {Strings.YOUR_ORDER_WILL_ARRIVE_BY} {arrival}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The negative margin cancels the gutter padding of the detail page, so the map reaches both
 * screen edges. Its height is a share of the screen: 880 / 2.2 gives 400.
 */
const useStyles = makeStyles(t => ({
  map: {height: height / 2.2, marginHorizontal: -gutter},
  waiting: {alignItems: 'center', gap: moderateScaleVertical(8)},
  hourglass: {width: 100, height: 100},
  wait: {...t.type('regular', 13, t.textSecondary), textAlign: 'center'},
  rejected: {...t.type('bold', 14, t.danger), textAlign: 'center'},
  steps: {gap: moderateScaleVertical(8)},
  step: {...t.type('bold', 14, t.accent), marginTop: moderateScaleVertical(4)},
}));
