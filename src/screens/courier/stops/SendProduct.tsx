/*
 * Collects the stops of a parcel job and its pick-up time, then passes both to `shippingDetails`.
 * `useStops` holds the stops and runs the submission; the screen itself adds only the time type
 * and the date. `ShipmentTime` appears for a scheduled pick-up and edits that same date through a
 * date picker or a time picker.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {GradientButton} from '@/components/buttons/GradientButton';
import {createDateFormat} from '@/components/dates/days';
import {DateTimeSheet} from '@/components/dates/DateTimeSheet';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {LabelledBoxInput} from '@/components/inputs/LabelledBoxInput';
import {PlacesAutocompleteField} from '@/components/places/PlacesAutocompleteField';
import {RadioIcon} from '@/components/RadioIcon';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import {dateTimeText} from '@/domain/booking/pickUpTime';
import {isUnchosen, searchedCourierPlace} from '@/domain/booking/stops';
import {currentLanguage, Strings} from '@/languages/strings';
import {useStops} from '@/models/booking/useStops';
import {KeyboardScroll} from '@/platform/keyboard';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {ImageMap} from '@/theme/images';
import {useCourierCategoryId} from './useCourierCategoryId';

/**
 * `type` is the value that goes to the next route, and `label` is a key that is looked up in
 * `Strings` during the render. `as const` keeps both as literal types, which the lookup and
 * `setTimeType` need.
 */
const TIME_TYPES = [
  {type: 'now', label: 'PICKUPNOW'},
  {type: 'schedule', label: 'PICKUPLATER'},
] as const;

/** The first step of sending a parcel: from where, to where, and when. */
export function SendProduct({route}: StaticScreenProps<RouteParams['sendProduct']>) {
  const shared = useBookingStyles();
  // The category id is `undefined` if the route names none and the store holds no courier
  // category.
  const form = useStops({
    categoryId: useCourierCategoryId(route.params),
    noDropOffMessage: 'PLEASE_SELECT_DROP_LOCATION',
  });
  const [pickUpTimeType, setTimeType] = useState<'now' | 'schedule'>('now');
  // Set once, when the screen mounts. The date is also sent for `now`, and switching back from
  // `schedule` does not reset it, so only `pickUpTimeType` tells whether the user asked for that
  // time.
  const [date, setDate] = useState(() => new Date());
  // The booking is spread first, so the time values given here win over fields of the same name in
  // it.
  const next = () =>
    form.submit(booking =>
      openRoute('shippingDetails', {...booking, selectedDateAndTime: dateTimeText(date), pickUpTimeType}),
    );
  // The stacking order falls with the index: the pick-up gets 2 - 0 = 2 and the drop-off 2 - 1 =
  // 1, which puts the pick-up's suggestions above the drop-off field. `choose` receives the stop's
  // key together with a promise, so a place that loads slowly stays tied to the stop it was picked
  // for, even if the user has moved on to the other field.
  return (
    <ScreenWrapper>
      <HeaderBar centerTitle={Strings.SENT_ITEMS} />
      <KeyboardScroll
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[shared.content, styles.form]}
      >
        {form.stops.map((stop, i) => (
          // A field's suggestions cover what is below it.
          <View key={stop.key} style={[styles.field, {zIndex: 2 - i}]}>
            <Text style={shared.title}>{i === 0 ? Strings.FROM : Strings.TO}</Text>
            <PlacesAutocompleteField
              {...form.field(stop)}
              suggestsOnFocus={isUnchosen(stop)}
              placeholder={i === 0 ? Strings.PICKUPADDRESS : Strings.DROPOFFADDRESS}
              onChangeText={typed => form.setText(stop.key, typed)}
              onPick={details =>
                form.choose(
                  stop.key,
                  details.then(place => place && searchedCourierPlace(place)),
                )
              }
            />
          </View>
        ))}
        <Text role="heading" style={shared.title}>
          {Strings.PRODUCT_INFORMATION}
        </Text>
        <View role="radiogroup" style={shared.row}>
          {TIME_TYPES.map(({type, label}) => (
            <Tap
              key={type}
              role="radio"
              aria-checked={type === pickUpTimeType}
              onPress={() => setTimeType(type)}
              style={[shared.row, styles.radio]}
            >
              <RadioIcon isSelected={type === pickUpTimeType} />
              <Text style={[shared.text, shared.flex]}>{Strings[label]}</Text>
            </Tap>
          ))}
        </View>
        {pickUpTimeType === 'schedule' ? <ShipmentTime date={date} onChange={setDate} /> : null}
      </KeyboardScroll>
      <View style={shared.footer}>
        <GradientButton btnText={Strings.CONTINUE} indicator={form.busy} onPress={next} />
      </View>
    </ScreenWrapper>
  );
}

/**
 * Shows one date as two boxes that open a picker instead of taking text. The date belongs to the
 * parent; only the state of the picker is kept here, so it is lost when the user switches to
 * `now`, while the date remains.
 */
function ShipmentTime({date, onChange}: {date: Date; onChange: (date: Date) => void}) {
  // `undefined` means closed. Keeping the mode and the minimum in the same value means that an
  // open picker has both.
  const [picker, setPicker] = useState<{mode: 'date' | 'time'; minimumDate: Date}>();
  const close = () => setPicker(undefined);
  // Both boxes format the same `date` and differ only in the parts they ask for. The language is
  // read again on each render.
  const format = (options: Intl.DateTimeFormatOptions) =>
    createDateFormat(currentLanguage(), options).format(date);
  const boxProps = (mode: 'date' | 'time') => ({
    textViewOnly: true,
    disabled: false,
    // The minimum is taken when the picker opens, not when the screen does. If the form has been
    // open for an hour, the limit is the present moment and not an hour ago, and it stays fixed
    // until the picker is opened again.
    onPress: () => setPicker({mode, minimumDate: new Date()}),
  });
  return (
    <>
      <LabelledBoxInput
        {...boxProps('date')}
        label={Strings.SHIPMENT_DATE}
        value={format({year: 'numeric', month: 'short', day: 'numeric'})}
        rightIcon={ImageMap.ic_calendar}
      />
      <LabelledBoxInput
        {...boxProps('time')}
        label={Strings.SHIPMENT_TIME}
        value={format({hour: 'numeric', minute: '2-digit'})}
        rightIcon={ImageMap.time}
      />
      <DateTimeSheet
        {...picker}
        visible={picker !== undefined}
        title={picker?.mode === 'time' ? Strings.SHIPMENT_TIME : Strings.SHIPMENT_DATE}
        date={date}
        onClose={close}
        onPick={picked => {
          onChange(picked);
          close();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  form: {flexGrow: 1, gap: 4},
  field: {gap: 10},
  radio: {flex: 1, minHeight: 48},
});
