/*
 * Renders three sheets of the courier booking flow: picking a vehicle, setting a pickup time and
 * confirming the order. They fetch nothing themselves; the caller passes the booking model and
 * callbacks, so which sheet is open and what a button leads to is decided above them. A choice
 * made in the tabs or the list goes back through the same model, which the confirm sheet then
 * reads for vehicle, fare and time. The only local state is one clock reading, taken when a sheet
 * mounts.
 */
import dayjs from 'dayjs';
import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {AcceptanceNote} from '@/components/booking/AcceptanceNote';
import {LoyaltyRow, FarePromoRow, TripFigures} from '@/components/booking/FareRows';
import {useBookingStyles} from '@/components/booking/styles';
import {VehicleList, VehicleSummary, VehicleVendorTabs} from '@/components/booking/VehicleList';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DateTimePicker} from '@/components/dates/DateTimePicker';
import {createDateFormat} from '@/components/dates/days';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {PaymentNotice} from '@/components/payment/PaymentNotice';
import {durationText, type Trip} from '@/domain/booking/tripText';
import {currentLanguage, Strings} from '@/languages/strings';
import type {BookingModel} from '@/models/booking/useVehicleBooking';
import {ImageMap} from '@/theme/images';
import {gutter, textScale} from '@/theme/sizes';

type VehicleProps = {booking: BookingModel; onPickUpNow: () => void; onPickUpLater: () => void};

export function VehicleChoiceSheet({booking, onPickUpNow, onPickUpLater}: VehicleProps) {
  const shared = useBookingStyles();
  const buttonProps = {containerStyle: shared.flex, textStyle: shared.buttonText};
  // The tabs and the list work on the same model, so a change in one can show in the other. The
  // footer depends on a chosen vehicle: until booking.vehicle is set, neither pickup callback can
  // be reached.
  return (
    <>
      <Text role="heading" style={[shared.title, shared.centred, styles.title]}>
        {Strings.CHOSSESUITABLECAR.trim()}
      </Text>
      <VehicleVendorTabs {...booking} />
      <ScrollView contentContainerStyle={shared.content}>
        <PaymentNotice notice={booking.notice} />
        <VehicleList model={booking} />
      </ScrollView>
      {booking.vehicle ? (
        <View style={[shared.footer, shared.row]}>
          <GradientButton {...buttonProps} btnText={Strings.PICKUPNOW} onPress={onPickUpNow} />
          <BorderedButton {...buttonProps} btnText={Strings.PICKUPLATER} onPress={onPickUpLater} />
        </View>
      ) : null}
    </>
  );
}

type StepProps = {onConfirm: () => void; onBack: () => void};

export function PickupTimeSheet({
  date,
  onDateChange,
  onConfirm,
  onBack,
}: StepProps & {date?: Date; onDateChange: (date: Date) => void}) {
  const shared = useBookingStyles();
  // The initialiser runs once per mount, so every later render passes the same Date. It serves as
  // both the lower limit and the starting value when no date is set; calling new Date() in the
  // render would move the limit with each turn of the wheels.
  const [now] = useState(() => new Date());
  return (
    <>
      <HeaderBar
        leftIcon={ImageMap.backArrowCourier}
        onPressLeft={onBack}
        centerTitle={Strings.SELECTTIME}
        headerStyle={styles.header}
      />
      <View style={[shared.content, styles.wheels]}>
        <DateTimePicker date={date ?? now} minimumDate={now} minuteInterval={1} onDateChange={onDateChange} />
      </View>
      <View style={shared.footer}>
        <GradientButton
          btnText={Strings.CONFRIMPICKUPTIME}
          onPress={onConfirm}
          textStyle={shared.buttonText}
        />
      </View>
    </>
  );
}

export function CourierConfirmSheet({
  booking,
  trip,
  onConfirm,
  onBack,
}: StepProps & {booking: BookingModel; trip: Trip}) {
  const shared = useBookingStyles();
  const {vehicle, fare, time, busy} = booking;
  // Must stay above the early return below, because React needs the same hooks in the same order
  // on every render.
  const [now] = useState(() => new Date());
  // Renders nothing until both a vehicle and a fare exist, since the figures and rows below need
  // them.
  if (!vehicle || !fare) return null;
  // A date left over from an earlier choice is ignored while the type is 'now', and a scheduled
  // type without a date falls back to the mount time too.
  const date = (time.type !== 'now' && time.date) || now;
  // Only the clock part follows the app language. With English and 14:30 on 4 May 2030, the title
  // reads like "2030-05-04  -  2:30 PM".
  const clock = createDateFormat(currentLanguage(), {hour: 'numeric', minute: '2-digit'}).format(date);
  // The mark keeps the date before the time in a right-to-left layout.
  const title = `\u200E${dayjs(date).format('YYYY-MM-DD')}  -  ${clock}`;
  // While busy is true, the scrolling content gets the locked style and the pay button shows its
  // indicator, so both follow one flag from the model.
  return (
    <View style={shared.flex}>
      <HeaderBar
        leftIcon={ImageMap.backArrowCourier}
        onPressLeft={onBack}
        centerTitle={title}
        textStyle={styles.time}
        headerStyle={styles.header}
      />
      <ScrollView
        bounces={false}
        contentContainerStyle={[shared.content, styles.rows, busy && shared.locked]}
      >
        <PaymentNotice notice={booking.notice} />
        <TripFigures trip={trip} fare={fare} />
        <VehicleSummary vehicle={vehicle} caption={durationText(trip.totalDuration)} />
        <LoyaltyRow fare={fare} />
        <FarePromoRow {...booking} />
      </ScrollView>
      <View style={shared.footer}>
        <GradientButton
          btnText={Strings.CONFRIMANDPAY}
          indicator={busy}
          onPress={onConfirm}
          textStyle={shared.buttonText}
        />
        <AcceptanceNote lead={Strings.BYCONFIRMING} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {marginTop: 18, marginBottom: 4, marginHorizontal: gutter},
  header: {marginTop: 6},
  time: {fontSize: textScale(13)}, // fits a phone 320 points wide
  wheels: {flex: 1, justifyContent: 'center'},
  rows: {paddingVertical: 4},
});
