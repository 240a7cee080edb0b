import {Image, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import type {Route} from '@/api/directions';
import {RouteMap} from '@/components/places/RouteMap';
import {COURIER_FALLBACK_POSITION} from '@/domain/booking/stops';
import type {DispatchTask} from '@/domain/order/records';
import {pointAt} from '@/domain/order/tracking';
import {Strings} from '@/languages/strings';
import {regionAround} from '@/platform/map/region';
import type {Marker} from '@/platform/map/types';
import {Pulse} from '@/platform/motion';
import type {Point} from '@/platform/position/types';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';
import {taxiMapStyle} from './taxiMapStyle';

type Props = {
  tasks: readonly DispatchTask[];
  route: Route | undefined;
  driver?: Point;
  style: StyleProp<ViewStyle>;
};

/** The height of the rounded corners by which a panel overlaps the map. */
export const PANEL_OVERLAP = 20;

function stopMarkers(
  tasks: Props['tasks'],
  describe: (task: DispatchTask, i: number) => Partial<Marker>,
): Marker[] {
  return tasks.flatMap((task, i) => {
    const coordinate = pointAt(task.latitude, task.longitude);
    return coordinate
      ? {key: `stop ${i}`, coordinate, image: ImageMap.radioLocation, ...describe(task, i)}
      : [];
  });
}

function commonProps(stops: Marker[], driver: Point | undefined, image: Marker['image']) {
  return {
    stops: stops.length ? stops.map(stop => stop.coordinate) : [COURIER_FALLBACK_POSITION],
    markers: driver ? [...stops, {key: 'driver', coordinate: driver, image}] : stops,
    coveredHeight: PANEL_OVERLAP,
  };
}

/** The share of a ride's map that stays free on each side, for the labels. */
const SIDE_MARGIN = 1 / 3.2;

/** The share of a ride's map that the height of a label takes up. */
const LABEL_HEIGHT = 1 / 7;

/**
 * The labels of two stops at nearly the same latitude would cover each other. Returns the index of the southern one,
 * whose label then goes below it, or undefined if both fit above.
 */
function stopLabelledBelow(tasks: Props['tasks'], route: Route | undefined): number | undefined {
  const lastIndex = tasks.length - 1;
  const [first, last] = [tasks[0], tasks[lastIndex]].map(task => pointAt(task?.latitude, task?.longitude));
  if (!first || !last || lastIndex === 0) return undefined;
  const region = regionAround([first, last, ...(route?.points ?? [])], SIDE_MARGIN);
  // The map is about as high as it is wide, and a degree of longitude is shorter than one of latitude.
  const width = region.longitudeDelta * Math.cos((region.latitude * Math.PI) / 180);
  const distance = Math.abs(first.latitude - last.latitude) / Math.max(region.latitudeDelta, width);
  if (distance > LABEL_HEIGHT) return undefined;
  return first.latitude < last.latitude ? 0 : lastIndex;
}

/** The map of a ride: grey, with a black route and labels on the first and the last stop. */
export function RideMap({tasks, driver, ...props}: Props) {
  const labelledBelow = stopLabelledBelow(tasks, props.route);
  const stops = stopMarkers(tasks, (task, i) => {
    if (i > 0 && i < tasks.length - 1) return {};
    const isLabelBelow = i === labelledBelow;
    return {label: <StopLabel task={task} isPickUp={i === 0} isBelow={isLabelBelow} />, isLabelBelow};
  });
  return (
    <RouteMap
      {...props}
      {...commonProps(stops, driver, ImageMap.icScooter)}
      line={{colour: '#000000', width: 4}}
      sideMargin={SIDE_MARGIN}
      customStyle={taxiMapStyle()}
    />
  );
}

/** The map of a courier job. A tap on a stop shows its address. */
export function CourierMap({tasks, driver, lineWidth = 3, ...props}: Props & {lineWidth?: number}) {
  const stops = stopMarkers(tasks, task => ({
    callout: {
      title: Number(task.task_type_id) === 1 ? Strings.STOP_PICK_UP : Strings.STOP_DROP_OFF,
      description: task.address ?? '',
    },
  }));
  return <RouteMap {...props} {...commonProps(stops, driver, ImageMap.driver)} line={{width: lineWidth}} />;
}

type StopLabelProps = {task: DispatchTask; isPickUp: boolean; isBelow: boolean};

function StopLabel({task, isPickUp, isBelow}: StopLabelProps) {
  const styles = useStyles();
  return (
    <View style={isBelow ? styles.below : styles.above}>
      <View style={styles.label}>
        <View style={styles.badge}>
          {isPickUp ? (
            <Pulse>
              <View style={styles.dot} />
            </Pulse>
          ) : (
            <Text style={styles.letter}>D</Text>
          )}
        </View>
        <Text numberOfLines={1} style={styles.address}>
          {task.pre_address || task.address}
        </Text>
        <Image source={ImageMap.icGo} style={[styles.arrow, mirrored]} />
      </View>
    </View>
  );
}

// The map is light in both themes, and so are the labels.
const useStyles = makeStyles(t => ({
  above: {padding: 4, paddingBottom: 14},
  below: {padding: 4, paddingTop: 14},
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: 180,
    paddingEnd: 4,
    borderRadius: t.radius.xs,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
  },
  badge: {width: 24, height: 26, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000'},
  dot: {width: 8, height: 8, borderRadius: t.radius.full, backgroundColor: '#FFFFFF'},
  letter: t.type('bold', 10, '#FFFFFF'),
  address: {...t.type('medium', 9, '#000000'), flexShrink: 1},
  arrow: {width: 12, height: 12, tintColor: '#000000'},
}));
