import type {StaticScreenProps} from '@react-navigation/native';
import {useState} from 'react';
import {View} from 'react-native';
import {CourierMap, PANEL_OVERLAP} from '@/components/booking/JobMap';
import {MapBackButton} from '@/components/booking/MapBackButton';
import {useBookingStyles} from '@/components/booking/styles';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {bookingParams, type CabBookingParams} from '@/domain/booking/routeParams';
import {toPoint} from '@/domain/booking/stops';
import {tripOf} from '@/domain/booking/tripText';
import {useSystemBack} from '@/models/booking/useSystemBack';
import {useVehicleBooking} from '@/models/booking/useVehicleBooking';
import {useDirections} from '@/models/places/useDirections';
import {height} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {bookWithCash, courierOptions} from './courierOptions';
import {CourierConfirmSheet, PickupTimeSheet, VehicleChoiceSheet} from './CourierSheets';

/** Books a courier job: the vehicle, then the time if it is for later, then the confirmation. */
export function ChooseCarTypeAndTime({route}: StaticScreenProps<Partial<CabBookingParams>>) {
  const {flex, panel} = useBookingStyles();
  const {surface} = useTheme();
  const params = bookingParams(route.params);
  const booking = useVehicleBooking(params, courierOptions);
  const directions = useDirections(params.location.map(toPoint));
  const [chosenStep, setStep] = useState<'vehicle' | 'time' | 'confirm'>('vehicle');
  const step = booking.vehicle ? chosenStep : 'vehicle';
  const {time, setTime} = booking;

  function chooseType(type: 'now' | 'schedule') {
    const now = new Date();
    setTime({type, date: time.date && time.date > now ? time.date : now});
    setStep(type === 'now' ? 'confirm' : 'time');
  }

  const previousStep = step === 'confirm' && time.type !== 'now' ? 'time' : 'vehicle';
  const stepBack = () => booking.stepBack(() => setStep(previousStep));
  useSystemBack(step === 'vehicle' ? undefined : stepBack);

  return (
    <ScreenWrapper bgColor={surface}>
      <CourierMap tasks={params.tasks} route={directions} style={[flex, {marginBottom: -PANEL_OVERLAP}]} />
      <MapBackButton />
      <View style={[panel, {height: Math.max(height / 1.8, 410)}]}>
        {step === 'vehicle' ? (
          <VehicleChoiceSheet
            booking={booking}
            onPickUpNow={() => chooseType('now')}
            onPickUpLater={() => chooseType('schedule')}
          />
        ) : step === 'time' ? (
          <PickupTimeSheet
            date={time.date}
            onDateChange={date => setTime({...time, date})}
            onConfirm={() => setStep('confirm')}
            onBack={stepBack}
          />
        ) : (
          <CourierConfirmSheet
            booking={booking}
            trip={tripOf(directions)}
            onConfirm={() => void bookWithCash(booking)}
            onBack={stepBack}
          />
        )}
      </View>
    </ScreenWrapper>
  );
}
