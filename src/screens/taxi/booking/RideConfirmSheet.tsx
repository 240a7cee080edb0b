import {View} from 'react-native';
import {
  FareText,
  LoyaltyRow,
  PaymentMethodRow,
  FarePromoRow,
  TripFigures,
} from '@/components/booking/FareRows';
import {useBookingStyles} from '@/components/booking/styles';
import {VehicleSummary} from '@/components/booking/VehicleList';
import {BackButton, HeaderIcon} from '@/components/headers/HeaderIcon';
import {durationText, tripOf} from '@/domain/booking/tripText';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {RideBooking} from './useRideBooking';

/** The way back to the vehicles, and the fare that will be charged. */
export function RideConfirmHeader({fare, backToVehicles}: RideBooking) {
  const styles = useStyles();
  const {flex} = useBookingStyles();
  return (
    <View style={styles.header}>
      <BackButton icon={ImageMap.backArrowCourier} onPress={backToVehicles} />
      <View style={flex}>{fare ? <FareText fare={fare} style={styles.price} /> : null}</View>
    </View>
  );
}

/** The payment step of a ride's booking. */
export function RideConfirmSheet(ride: RideBooking) {
  const styles = useStyles();
  const {icon, locked} = useBookingStyles();
  const {vehicle, fare, selectedMethod} = ride;
  if (!vehicle || !fare) return null;
  const trip = tripOf(ride.route);
  return (
    <View style={[styles.rows, ride.busy && locked]}>
      <TripFigures trip={trip} fare={fare} />
      <VehicleSummary vehicle={vehicle} imagePrefix="proxy_url" caption={durationText(trip.totalDuration)}>
        <HeaderIcon
          icon={ImageMap.icInstruction}
          accessibilityLabel={Strings.ADDINSTRACTION}
          onPress={ride.form.open}
          style={styles.instruction}
          iconStyle={icon}
        />
      </VehicleSummary>
      <LoyaltyRow fare={fare} />
      <PaymentMethodRow
        title={selectedMethod?.title ?? Strings.SELECT_PAYMENT_METHOD}
        onPress={ride.chooseMethod}
      />
      <FarePromoRow {...ride} openOffers={ride.coupon ? undefined : ride.openOffers} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  header: {flexDirection: 'row', alignItems: 'center', marginTop: -10, paddingStart: 4, paddingEnd: 48},
  price: t.type('bold', 20),
  rows: {gap: moderateScale(10)},
  instruction: {borderRadius: t.radius.full, backgroundColor: t.tint},
}));
