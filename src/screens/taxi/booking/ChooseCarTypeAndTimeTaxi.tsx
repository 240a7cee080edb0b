import type {StaticScreenProps} from '@react-navigation/native';
import dayjs from 'dayjs';
import {useState} from 'react';
import {StatusBar, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {PANEL_OVERLAP, RideMap} from '@/components/booking/JobMap';
import {MapBackButton} from '@/components/booking/MapBackButton';
import {useBookingStyles} from '@/components/booking/styles';
import {GradientButton} from '@/components/buttons/GradientButton';
import {PaymentNotice} from '@/components/payment/PaymentNotice';
import {bookingParams, type CabBookingParams} from '@/domain/booking/routeParams';
import {vehicleTitle} from '@/domain/booking/vehicle';
import {currentLanguage, Strings} from '@/languages/strings';
import {gutter, height} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {RideSheet} from '../RideSheet';
import {InstructionModal} from './InstructionModal';
import {RideConfirmHeader, RideConfirmSheet} from './RideConfirmSheet';
import {RideVehicleList} from './RideVehicleList';
import {useRideBooking, type RideBooking} from './useRideBooking';

const MAP_HEIGHT = height / 2.3;

/** Books a ride: the vehicle first, then payment, promo code and details for the driver. */
export function ChooseCarTypeAndTimeTaxi({route}: StaticScreenProps<Partial<CabBookingParams>>) {
  const styles = useStyles();
  const shared = useBookingStyles();
  const {bottom} = useSafeAreaInsets();
  const params = bookingParams(route.params);
  const ride = useRideBooking(params);
  const [footerHeight, setFooterHeight] = useState(0);
  const isPaymentStep = ride.step === 'payment';
  const hint = ride.vehicles.length ? Strings.CHOOSE_A_TRIP : ' ';
  const header = isPaymentStep ? <RideConfirmHeader {...ride} /> : <Text style={styles.hint}>{hint}</Text>;
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      {params.tasks.length ? <RideMap tasks={params.tasks} route={ride.route} style={styles.map} /> : null}
      <MapBackButton avoidsStatusBar />
      <RideSheet
        minHeight={height - MAP_HEIGHT}
        maxHeight={height / 1.25}
        header={header}
        coveredHeight={footerHeight}
      >
        {isPaymentStep ? <RideConfirmSheet {...ride} /> : <RideVehicleList {...ride} />}
      </RideSheet>
      <View
        onLayout={event => setFooterHeight(event.nativeEvent.layout.height)}
        style={[styles.footer, {paddingBottom: bottom}]}
      >
        <View style={shared.footer}>
          <PaymentNotice notice={ride.notice} />
          {ride.vehicle ? (
            <GradientButton
              btnText={isPaymentStep ? bookLabel(ride, params.pickup_taxi) : confirmLabel(ride)}
              indicator={ride.busy}
              onPress={isPaymentStep ? ride.bookRide : ride.confirmVehicle}
              disabled={!ride.canConfirm}
              containerStyle={!ride.canConfirm && styles.disabled}
              textStyle={shared.buttonText}
            />
          ) : null}
        </View>
      </View>
      <InstructionModal {...ride.form} />
    </View>
  );
}

const confirmLabel = ({vehicle, canConfirm}: RideBooking) =>
  vehicle && canConfirm
    ? Strings.CONFIRM_CHOSEN_VEHICLE.replace('{0}', () => vehicleTitle(vehicle)).trim()
    : Strings.NORIDEAVAILABLE;

function bookLabel({time: {type, date}}: RideBooking, isPickupTaxi: boolean | undefined) {
  if (isPickupTaxi) return Strings.BOOK_NOW_RIDE;
  if (type === 'now' || !date) return Strings.BOOK_NOW;
  const month = date.toLocaleString(`${currentLanguage()}-u-nu-latn`, {month: 'short'});
  return `${Strings.SCHEDULE_RIDE_FOR}${dayjs(date).format('DD')} ${month} ${dayjs(date).format('HH:mm')}`;
}

const useStyles = makeStyles(t => ({
  screen: {flex: 1, overflow: 'hidden', backgroundColor: t.surfaceVariant},
  map: {height: MAP_HEIGHT + PANEL_OVERLAP},
  hint: {
    ...t.type('regular', 12, t.textSecondary),
    paddingHorizontal: gutter,
    paddingBottom: 8,
    textAlign: 'center',
  },
  footer: {position: 'absolute', start: 0, end: 0, bottom: 0, backgroundColor: t.surface},
  disabled: {opacity: 0.5},
}));
