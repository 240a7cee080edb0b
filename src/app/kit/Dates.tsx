/*
 * Binds a date picker and a date sheet to the same `date` state, so a date chosen in either is
 * passed to both on the next render.
 */
import {useState} from 'react';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {DateTimePicker} from '@/components/dates/DateTimePicker';
import {DateTimeSheet} from '@/components/dates/DateTimeSheet';
import {Strings} from '@/languages/strings';
import {Example} from './Example';

export function Dates() {
  const [date, setDate] = useState(() => new Date());
  // Visibility is separate from the date: `onClose` resets just this flag and keeps the date.
  const [open, setOpen] = useState(false);
  return (
    <>
      <Example name="DateTimePicker">
        <DateTimePicker date={date} onDateChange={setDate} minimumDate={new Date()} />
      </Example>
      <Example name="DateTimeSheet">
        <BorderedButton btnText={Strings.SELECTDATEANDTIME} onPress={() => setOpen(true)} />
        <DateTimeSheet
          visible={open}
          date={date}
          minimumDate={new Date()}
          onClose={() => setOpen(false)}
          onPick={picked => {
            // Picking must also clear `open`, since `visible` is driven from here.
            setDate(picked);
            setOpen(false);
          }}
        />
      </Example>
    </>
  );
}
