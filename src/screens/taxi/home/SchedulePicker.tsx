/*
 * Puts a date and time wheel into a bottom sheet, with buttons to cancel or set the trip. The
 * chosen date lives in the home model, so turning the wheel updates it there at once, and
 * cancelling closes the sheet without undoing that.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DateTimePicker} from '@/components/dates/DateTimePicker';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {Strings} from '@/languages/strings';
import {halfRow} from '@/theme/common';
import type {TaxiHomeModel} from './useTaxiHome';

type Props = TaxiHomeModel['schedule'];

export const SchedulePicker = (props: Props) => (
  <BottomSheetModal
    label={Strings.SCHEDULE_TRIP}
    isModalVisible={props.isOpen}
    onBackdropPress={props.close}
    mainContainView={() => <Content {...props} />}
  />
);

function Content({date, setDate, close, set}: Props) {
  const {row, wrap} = useBookingStyles();
  // Fixed when the content mounts, so that the minimum does not move under the wheel with each
  // render. With now at 10:05, a date of 10:00 shows as 10:05 and one of 10:30 as itself. While
  // date is undefined the wheel shows now, but the model still treats the trip as one for now.
  const [now] = useState(() => new Date());
  return (
    <>
      <SheetHeader title={Strings.SCHEDULE_TRIP} onClose={close} />
      <DateTimePicker
        date={date && date > now ? date : now}
        minimumDate={now}
        minuteInterval={1}
        onDateChange={setDate}
      />
      <View style={[row, wrap, {marginTop: 20}]}>
        <BorderedButton btnText={Strings.CANCEL} onPress={close} containerStyle={halfRow} />
        <GradientButton btnText={Strings.SET} onPress={set} containerStyle={halfRow} />
      </View>
    </>
  );
}
