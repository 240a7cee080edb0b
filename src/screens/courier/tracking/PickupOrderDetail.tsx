/*
 * Follows one courier job on a map, with the driver's card below it. The tracking object from
 * useJobTracking carries the job and the actions, and is spread whole into the card once a job
 * exists, or into the placeholder until then. The stops of the job feed useDirections, whose
 * result the map draws as its route.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {CourierMap, PANEL_OVERLAP} from '@/components/booking/JobMap';
import {MapBackButton} from '@/components/booking/MapBackButton';
import {TrackingPlaceholder} from '@/components/booking/TrackingPlaceholder';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import {driverLocation, stopsOf} from '@/domain/order/tracking';
import {useJobTracking} from '@/models/booking/useJobTracking';
import {openHome} from '@/models/home/openHome';
import {useDirections} from '@/models/places/useDirections';
import {openRoute} from '@/routing/navigate';
import {useTheme} from '@/theme/theme';
import {showSuccess} from '@/utils/feedback/messages';
import {DriverCard} from './DriverCard';

/** Follows a courier job, and announces each change of its status. */
export function PickupOrderDetail({route: {params}}: StaticScreenProps<OrderDetailParams>) {
  const {surface} = useTheme();
  const tracking = useJobTracking(params, {
    onStatusText: text => showSuccess(text),
    // The way out depends on how the screen was opened: home when fromCab is set, otherwise the
    // myOrders route.
    leave: () => (params.fromCab ? openHome() : openRoute('myOrders')),
  });
  const {job} = tracking;
  // Called even while there is no job, because a hook can't sit behind a condition.
  const directions = useDirections(stopsOf(job));
  // The map's bottom margin is minus PANEL_OVERLAP, so the card covers its lower edge. The back
  // button stands outside the condition, and so also works while the placeholder shows.
  return (
    <ScreenWrapper bgColor={surface}>
      {job ? (
        <>
          <CourierMap
            tasks={job.tasks ?? []}
            route={directions}
            driver={driverLocation(job)}
            lineWidth={2}
            style={{flex: 1, marginBottom: -PANEL_OVERLAP}}
          />
          <DriverCard {...tracking} job={job} totalDuration={params.totalDuration} />
        </>
      ) : (
        <TrackingPlaceholder {...tracking} />
      )}
      <MapBackButton onPress={tracking.leave} />
    </ScreenWrapper>
  );
}
