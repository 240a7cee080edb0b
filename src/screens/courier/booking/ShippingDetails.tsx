/*
 * Collects the vehicle and receiver for a parcel, then shows the payable total and places a cash
 * order. The screen holds one booking model, one form and one flag, and swaps its body between the
 * two steps instead of navigating. Because the form lives in the parent, what was typed is still
 * there after stepping back. Pressing continue validates the form and sets the flag; the pay step
 * then only reads the model and calls back to send or to return.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {useState} from 'react';
import {ScrollView, Text, View} from 'react-native';
import {FareText, LoyaltyRow, PaymentMethodRow, FarePromoRow} from '@/components/booking/FareRows';
import {useBookingStyles} from '@/components/booking/styles';
import {VehicleVendorTabs} from '@/components/booking/VehicleList';
import {GradientButton} from '@/components/buttons/GradientButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {PersonFields} from '@/components/inputs/PersonFields';
import {PaymentNotice} from '@/components/payment/PaymentNotice';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import {dateTimeText} from '@/domain/booking/pickUpTime';
import {bookingParams, type CabBookingParams} from '@/domain/booking/routeParams';
import {formatDateTime} from '@/languages/formatDateTime';
import {Strings} from '@/languages/strings';
import {useSystemBack} from '@/models/booking/useSystemBack';
import {useVehicleBooking, type BookingModel} from '@/models/booking/useVehicleBooking';
import {useForm} from '@/models/forms/useForm';
import {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import {KeyboardScroll} from '@/platform/keyboard';
import {makeStyles} from '@/theme/styles';
import {bookWithCash, parcelOptions} from './courierOptions';
import {VehicleCards} from './VehicleCards';

/** The second step of sending a parcel: vehicle and receiver, then the price and the order. */
export function ShippingDetails({route}: StaticScreenProps<Partial<CabBookingParams>>) {
  const styles = useStyles();
  const shared = useBookingStyles();
  // The route may arrive with some or no params, so they pass through bookingParams before the
  // model sees them. The parcel options come from a module constant, which keeps the same object
  // on every render.
  const booking = useVehicleBooking(bookingParams(route.params), parcelOptions);
  const form = useForm({name: '', email: '', phoneNumber: '', message: ''});
  const country = usePhoneCountry();
  const [hasContinued, setContinued] = useState(false);
  // Derived, not stored: the flag alone is not enough. If the model loses its vehicle, the screen
  // falls back to the first step by itself and the pay step is never shown without one.
  const isPayStep = hasContinued && booking.vehicle !== undefined;
  // Clearing the flag is handed to the model as a callback, so the model's own step back decides
  // when the screen changes.
  const stepBack = () => booking.stepBack(() => setContinued(false));
  // On the pay step the system back action does the same as the link under the pay button. On the
  // first step no handler is given.
  useSystemBack(isPayStep ? stepBack : undefined);
  const {name, email, phoneNumber, message} = form.values;

  // Reads the form values of the current render. The phone is a plain join, so code "41" and
  // number "790000000" give "41790000000". Blank parts of the description are dropped before
  // joining: " Ann " with "Ring twice" gives "Ann: Ring twice", with an empty message just "Ann",
  // and two blanks give an empty string. The promise is discarded with void, so nothing here waits
  // for the result.
  const send = () =>
    void bookWithCash(booking, {
      recipient_phone: country.callingCode + phoneNumber,
      recipient_email: email,
      // The order has no field for the name.
      task_description: [name.trim(), message.trim()].filter(Boolean).join(': '),
    });

  // The message has no entry here because it is drawn by its own input below the person fields;
  // nextField names it as the field that follows them.
  const labels = {
    name: Strings.RECIPIENT_NAME,
    email: `${Strings.EMAIL} *`,
    phoneNumber: Strings.RECEIVER_PHONE_NUMBER,
  };
  // The result of validate becomes the step flag directly, so a failed check leaves the first step
  // in place. The message is not among the values checked and may stay empty. Receiver fields and
  // the continue button appear only once a vehicle is chosen.
  return (
    <ScreenWrapper>
      <HeaderBar centerTitle={Strings.SHIPPING_DETAILS} />
      {isPayStep ? (
        <PayStep booking={booking} onSend={send} onBack={stepBack} />
      ) : (
        <>
          <VehicleVendorTabs {...booking} />
          <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={shared.content}>
            <PaymentNotice notice={booking.notice} />
            <VehicleCards model={booking} />
            {booking.vehicle ? (
              <View>
                <Text role="heading" style={[shared.title, styles.heading]}>
                  {Strings.ENTER_RECEIVER_DETAILS}
                </Text>
                <PersonFields
                  kit={borderedKit}
                  form={form}
                  country={country}
                  labels={labels}
                  nextField="message"
                />
                <BorderedTextInput
                  {...form.field('message')}
                  multiline
                  placeholder={Strings.MESSSAGE_FOR_US}
                  containerStyle={styles.message}
                />
              </View>
            ) : null}
          </KeyboardScroll>
          {booking.vehicle ? (
            <View style={shared.footer}>
              <GradientButton
                btnText={Strings.CONTINUE}
                onPress={() => setContinued(form.validate({name, email, phoneNumber}))}
              />
            </View>
          ) : null}
        </>
      )}
    </ScreenWrapper>
  );
}

/**
 * Shows the price and sends the order, holding no state of its own. The parent mounts it only when
 * a vehicle is set, but the fare is a separate value and is checked here.
 */
function PayStep({booking, onSend, onBack}: {booking: BookingModel; onSend: () => void; onBack: () => void}) {
  const styles = useStyles();
  const shared = useBookingStyles();
  const {fare, time, busy} = booking;
  // Without a fare there is no total to show, so the body under the header stays empty until the
  // model has one.
  if (!fare) return null;
  // The pickup line needs both a type other than 'now' and a date; an immediate job shows only the
  // total. During a booking, busy locks the content and turns on the button's indicator.
  return (
    <View style={shared.flex}>
      <ScrollView contentContainerStyle={[shared.content, busy && shared.locked]}>
        <View style={styles.total}>
          <Text style={shared.text}>{Strings.TOTAL_PAYABLE}</Text>
          <FareText fare={fare} style={styles.amount} />
          {time.type !== 'now' && time.date ? (
            <Text
              style={shared.caption}
            >{`${Strings.PICKUP_TIME}: ${formatDateTime(dateTimeText(time.date))}`}</Text>
          ) : null}
        </View>
        <LoyaltyRow fare={fare} />
        <FarePromoRow {...booking} />
        <PaymentMethodRow title={Strings.CASH_ON_DELIVERY} />
        <PaymentNotice notice={booking.notice} />
      </ScrollView>
      <View style={shared.footer}>
        <GradientButton btnText={Strings.PAY_SEND_ITEM} indicator={busy} onPress={onSend} />
        <Tap onPress={onBack} style={styles.back}>
          <Text style={shared.link}>{Strings.STEP_BACK}</Text>
        </Tap>
      </View>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  heading: {marginTop: 8, marginBottom: 14},
  message: {height: 108},
  total: {
    alignItems: 'center',
    gap: 6,
    paddingVertical: 28,
    borderRadius: t.radius.xl,
    backgroundColor: t.surfaceVariant,
  },
  amount: t.type('bold', 26),
  back: {minHeight: 40, alignItems: 'center', justifyContent: 'center'},
}));
