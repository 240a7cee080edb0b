/*
 * Lays out the screen that follows one ride: a map on top, a sheet with the details over it, and
 * the modals for cancelling and rating. `useRideTracking` holds the ride's state and actions, and
 * this component hands them on by spreading. Until a job has arrived, the placeholder takes the
 * place of the sheet.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PANEL_OVERLAP, RideMap} from '@/components/booking/JobMap';
import {TrackingPlaceholder} from '@/components/booking/TrackingPlaceholder';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {height} from '@/theme/sizes';
import {RideSheet} from '../RideSheet';
import {CancelRideSheet, RatingModal} from './RideModals';
import {RidePanels} from './RidePanels';
import {useRideTracking} from './useRideTracking';

/**
 * Shared by the map's style and the sheet's minimum height, so the two stay matched. A window
 * height of 840 gives 350.
 */
const MAP_HEIGHT = height / 2.4;

/** Follows a ride until it is completed. */
export function PickupTaxiOrderDetail({route}: StaticScreenProps<OrderDetailParams>) {
  const ride = useRideTracking(route.params);
  const {job, isWaiting} = ride;
  // `isWaiting` has three states, hence the strict test for false: while it is undefined, the
  // title stays empty instead of showing the invoice title too early.
  const title = isWaiting ? Strings.YOUR_RIDE_WILL_START_SOON : isWaiting === false ? Strings.INVOICE : '';
  // Starts as the window height and is replaced by the measured one; a measured 0 is ignored. With
  // a body of 700 and a map of 350, the sheet ranges from 350 to 700.
  const [bodyHeight, setBodyHeight] = useState(height);
  const tasks = job?.tasks ?? [];
  return (
    <ScreenWrapper extendsUnderTabBar>
      <HeaderBar leftIcon={ImageMap.backArrowCourier} onPressLeft={ride.leave} centerTitle={title} />
      <View
        style={styles.body}
        onLayout={({nativeEvent: {layout}}) => layout.height && setBodyHeight(layout.height)}
      >
        {tasks.length ? (
          <RideMap tasks={tasks} route={ride.route} driver={ride.driver} style={styles.map} />
        ) : null}
        {job ? (
          <RideSheet minHeight={bodyHeight - MAP_HEIGHT} maxHeight={bodyHeight}>
            <RidePanels {...ride} job={job} />
          </RideSheet>
        ) : (
          <TrackingPlaceholder {...ride} />
        )}
      </View>
      <CancelRideSheet {...ride.cancellation} />
      <RatingModal {...ride.rating} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  body: {flex: 1, overflow: 'hidden'},
  map: {height: MAP_HEIGHT + PANEL_OVERLAP},
});
