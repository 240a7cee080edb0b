import {Image, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import type {Route} from '@/api/directions';
import {RouteMap} from '@/components/places/RouteMap';
import {COURIER_FALLBACK_POSITION} from '@/domain/booking/stops';
import type {DispatchTask} from '@/domain/order/records';
import {pointAt} from '@/domain/order/tracking';
import {Strings} from '@/languages/strings';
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

/** The map of a ride: grey, with a black route and labels on the first and the last stop. */
export function RideMap({tasks, driver, ...props}: Props) {
  const stops = stopMarkers(tasks, (task, i) => ({
    label: i === 0 || i === tasks.length - 1 ? <StopLabel task={task} isPickUp={i === 0} /> : undefined,
  }));
  return (
    <RouteMap
      {...props}
      {...commonProps(stops, driver, ImageMap.icScooter)}
      line={{colour: '#000000', width: 4}}
      sideMargin={1 / 3.2}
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

function StopLabel({task, isPickUp}: {task: DispatchTask; isPickUp: boolean}) {
  const styles = useStyles();
  return (
    <View style={styles.anchor}>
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
  anchor: {padding: 4, paddingBottom: 14},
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
