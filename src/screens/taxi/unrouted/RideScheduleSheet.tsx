/*
 * Renders a ride's pick-up date and time as read-only fields, with a modal picker for each.
 * RideScheduleSheet holds no state: a pressed day or a changed time goes up to the parent, which
 * passes back what to mark in the calendar or show in the band. Cancel and OK only report to the
 * parent as well, and a modal closes when the parent clears its flag. The time wheel alone keeps a
 * local value, so that it can turn without waiting for the parent.
 */
import dayjs from 'dayjs';
import {useState, type ReactNode} from 'react';
import {Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DateTimePicker} from '@/components/dates/DateTimePicker';
import {BackButton} from '@/components/headers/HeaderIcon';
import {LabelledUnderlineInput} from '@/components/inputs/LabelledUnderlineInput';
import {HeaderModal} from '@/components/overlays/HeaderModal';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {gutter, height} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {MonthCalendar, type CalendarDay} from './MonthCalendar';

/**
 * Each flag is also the name of the prop that shows its modal, so a parent can store one flag and
 * compare it with both names.
 */
export type ModalFlag = 'isDatePickerModal' | 'isTimerPickerModal';

type Props = Partial<Record<ModalFlag, boolean>> & {
  /**
   * Text for the two read-only fields, shown without formatting. A missing value leaves its field
   * empty. These are separate from selectedDate and formatedTime, which can already differ while a
   * picker is open.
   */
  pickedUpDate?: string;
  pickedUpTime?: string;
  /** The day marked in the calendar, as YYYY-MM-DD. */
  selectedDate?: string;
  /** Shown above the time wheel. */
  formatedTime?: string;
  /** Where the time wheel starts. Defaults to the current time. */
  date?: Date;
  onPressBack?: () => void;
  /**
   * Called by the Schedule button. The sheet adds no date or time to the call, so the parent
   * relies on the values it holds itself.
   */
  _selectTime?: () => void;
  _onDayPress?: (day: CalendarDay) => void;
  _onDateChange?: (date: Date) => void;
  _pickerCancel?: (flag: ModalFlag) => void;
  /**
   * OK names the modal and the field to confirm but doesn't pass the value. The parent takes it
   * from what _onDayPress or _onDateChange last reported.
   */
  _modalOkPress?: (flag: ModalFlag, field: 'pickedUpDate' | 'pickedUpTime') => void;
};

/** Shows a ride's pick-up date and time. Only the parent opens and closes the two pickers. */
export function RideScheduleSheet(props: Props) {
  const {selectedDate, _pickerCancel, _modalOkPress} = props;
  const styles = useStyles();
  const {panel, content, row, title, buttonText} = useBookingStyles();
  return (
    <View style={[panel, content, styles.sheet]}>
      <View style={row}>
        <BackButton icon={ImageMap.backArrowCourier} onPress={props.onPressBack} style={styles.back} />
        <Text role="heading" style={title}>
          {Strings.SCHEDULE_TRIP}
        </Text>
      </View>
      <LabelledUnderlineInput readOnly label={Strings.PICKUP_DATE} value={props.pickedUpDate ?? ''} />
      <LabelledUnderlineInput readOnly label={Strings.PICKUP_TIME} value={props.pickedUpTime ?? ''} />
      <View style={styles.action}>
        <GradientButton btnText={Strings.SCHEDULE} onPress={props._selectTime} textStyle={buttonText} />
      </View>
      <PickerModal
        label={Strings.PICKUP_DATE}
        isVisible={props.isDatePickerModal}
        value={selectedDate && dayjs(selectedDate).format('ddd DD MMM')}
        onCancel={() => _pickerCancel?.('isDatePickerModal')}
        onConfirm={() => _modalOkPress?.('isDatePickerModal', 'pickedUpDate')}
      >
        <MonthCalendar selectedDate={selectedDate} onDayPress={props._onDayPress} />
      </PickerModal>
      <PickerModal
        label={Strings.PICKUP_TIME}
        isVisible={props.isTimerPickerModal}
        value={props.formatedTime}
        onCancel={() => _pickerCancel?.('isTimerPickerModal')}
        onConfirm={() => _modalOkPress?.('isTimerPickerModal', 'pickedUpTime')}
      >
        <TimeWheel start={props.date} onChange={props._onDateChange} />
      </PickerModal>
    </View>
  );
}

function TimeWheel({start, onChange}: {start?: Date; onChange?: (date: Date) => void}) {
  const styles = useStyles();
  // `start` counts on the first render only. From then on the wheel follows its own state, and a
  // later `start` doesn't move it.
  const [time, setTime] = useState(() => start ?? new Date());
  function change(next: Date) {
    // Both calls are needed: the first keeps the wheel at the new time even if there is no
    // onChange, the second lets the parent update the text above the wheel.
    setTime(next);
    onChange?.(next);
  }
  return (
    <DateTimePicker mode="time" minuteInterval={1} date={time} onDateChange={change} style={styles.wheel} />
  );
}

type PickerModalProps = {
  label: string;
  isVisible?: boolean;
  value?: string;
  onCancel: () => void;
  onConfirm: () => void;
  children: ReactNode;
};

/**
 * Gives both pickers the same frame: a coloured band, the picker itself, then Cancel and OK. The
 * band falls back to the label when the value is undefined or an empty string, which is what the
 * date picker passes if no day is selected.
 */
function PickerModal({label, isVisible, value, onCancel, onConfirm, children}: PickerModalProps) {
  const styles = useStyles();
  const {row, link} = useBookingStyles();
  return (
    <HeaderModal
      label={label}
      isVisible={isVisible}
      mainViewStyle={styles.card}
      topCustomComponent={() => <Text style={styles.band}>{value || label}</Text>}
      modalMainContent={() => children}
      modalBottomContent={() => (
        <View style={[row, styles.buttons]}>
          <Tap onPress={onCancel} style={styles.cancel}>
            <Text style={link}>{Strings.CANCEL}</Text>
          </Tap>
          <GradientButton btnText={Strings.OK} onPress={onConfirm} containerStyle={styles.confirm} />
        </View>
      )}
    />
  );
}

const useStyles = makeStyles(t => ({
  sheet: {minHeight: height / 2},
  back: {marginHorizontal: -10},
  action: {marginTop: 'auto'},
  card: {paddingTop: 0},
  band: {...t.type('bold', 20, t.onPrimary), padding: gutter, backgroundColor: t.primary},
  wheel: {margin: gutter},
  buttons: {justifyContent: 'flex-end', padding: gutter, paddingTop: 0},
  cancel: {padding: 14},
  confirm: {minWidth: 96},
}));
