/*
 * Keeps a draft and a confirmed copy of the pick-up date and time. Pressing a day or turning the
 * wheel changes the draft at once, while the sheet's read-only fields keep showing the confirmed
 * copy. OK moves one field from the draft to the confirmed copy and closes the picker; Cancel just
 * closes it.
 */
import dayjs from 'dayjs';
import {useState} from 'react';
import {View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {goBack} from '@/routing/navigate';
import {RideScheduleSheet, type ModalFlag} from './RideScheduleSheet';

/** Holds the sheet's state, and adds two buttons that open its pickers. */
export function RideSchedulePreview() {
  const {content, flex} = useBookingStyles();
  // One value serves both pickers, so they can't be open together. Undefined means that both are
  // closed.
  const [openModal, setOpenModal] = useState<ModalFlag>();
  const [date, setDate] = useState(() => new Date());
  const [selectedDate, setSelectedDate] = useState(() => dayjs().format('YYYY-MM-DD'));
  // Derived again on each render. A wheel time of 14:05 gives "2:05 PM".
  const draft = {pickedUpDate: selectedDate, pickedUpTime: dayjs(date).format('h:mm A')};
  const [confirmed, setConfirmed] = useState(draft);
  return (
    <ScreenWrapper>
      <View style={[content, flex]}>
        <BorderedButton btnText={Strings.PICKUP_DATE} onPress={() => setOpenModal('isDatePickerModal')} />
        <BorderedButton btnText={Strings.PICKUP_TIME} onPress={() => setOpenModal('isTimerPickerModal')} />
      </View>
      <RideScheduleSheet
        {...confirmed}
        date={date}
        selectedDate={selectedDate}
        formatedTime={draft.pickedUpTime}
        isDatePickerModal={openModal === 'isDatePickerModal'}
        isTimerPickerModal={openModal === 'isTimerPickerModal'}
        onPressBack={goBack}
        _selectTime={goBack}
        _onDayPress={day => setSelectedDate(day.dateString)}
        _onDateChange={setDate}
        _pickerCancel={() => setOpenModal(undefined)}
        _modalOkPress={(_, field) => {
          // Copies the named field alone, so confirming the date doesn't also confirm a changed
          // time.
          setConfirmed({...confirmed, [field]: draft[field]});
          setOpenModal(undefined);
        }}
      />
    </ScreenWrapper>
  );
}
