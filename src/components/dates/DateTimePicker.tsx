import {useState} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {currentLanguage, Strings} from '@/languages/strings';
import {rightToLeft} from '@/theme/direction';
import {makeStyles} from '@/theme/styles';
import {addDays, daysBetween, notBefore, startOfDay, timeTexts} from './days';
import {Wheel, wheelRow} from './Wheel';

type Props = {
  date: Date;
  /** Called with every change, always with a moment that may be chosen. */
  onDateChange: (date: Date) => void;
  mode?: 'datetime' | 'date' | 'time';
  minimumDate?: Date;
  /** Minutes between two choices. */
  minuteInterval?: number;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A season ahead: nobody orders later. */
const DAYS = 100;

const range = (length: number, text: (i: number) => string) => Array.from({length}, (_, i) => text(i));
const twoDigits = (n: number) => String(n).padStart(2, '0');

/** Day and time on wheels, the same on every phone and in the app's language. */
export function DateTimePicker({
  date,
  onDateChange,
  mode = 'datetime',
  minimumDate,
  minuteInterval = 5,
  textColor,
  style,
}: Props) {
  const styles = useStyles();
  const [first] = useState(() => startOfDay(minimumDate ?? new Date()));
  const [texts] = useState(() => timeTexts(currentLanguage()));
  const [days] = useState(() =>
    range(DAYS, i =>
      daysBetween(new Date(), addDays(first, i)) === 0 ? Strings.TODAY : texts.day(addDays(first, i)),
    ),
  );

  const [hour, minute] = [date.getHours(), date.getMinutes()];
  const day = Math.min(DAYS - 1, Math.max(0, daysBetween(first, date)));

  function choose(change: {day?: number; hour?: number; minute?: number}) {
    const chosen = addDays(first, change.day ?? day);
    chosen.setHours(change.hour ?? hour, change.minute ?? minute, 0, 0);
    onDateChange(notBefore(chosen, minimumDate, minuteInterval));
  }

  const {halves} = texts;
  const hours = halves ? range(12, i => String(i || 12)) : range(24, twoDigits);
  const wheel = {color: textColor};
  return (
    <View style={[styles.row, style]}>
      <View style={styles.band} />
      {mode === 'time' ? null : (
        <Wheel
          {...wheel}
          label={Strings.SELECTDATEANDTIME}
          values={days}
          index={day}
          onChange={i => choose({day: i})}
          style={styles.days}
        />
      )}
      {mode === 'date' ? null : (
        // Hours and minutes are read from left to right in every language.
        <View style={styles.time}>
          <Wheel
            {...wheel}
            label={Strings.SELECTTIME}
            values={hours}
            index={halves ? hour % 12 : hour}
            onChange={i => choose({hour: halves ? i + (hour < 12 ? 0 : 12) : i})}
          />
          <Wheel
            {...wheel}
            label={Strings.SELECTTIME}
            values={range(60 / minuteInterval, i => twoDigits(i * minuteInterval))}
            index={Math.floor(minute / minuteInterval)}
            onChange={i => choose({minute: i * minuteInterval})}
          />
          {halves ? (
            <Wheel
              {...wheel}
              label={Strings.SELECTTIME}
              values={halves}
              index={hour < 12 ? 0 : 1}
              onChange={i => choose({hour: (hour % 12) + i * 12})}
            />
          ) : null}
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', justifyContent: 'center'},
  band: {
    position: 'absolute',
    start: 0,
    end: 0,
    top: wheelRow * 2,
    height: wheelRow,
    borderRadius: t.radius.md,
    backgroundColor: t.sunken,
  },
  days: {flex: 6},
  time: {flex: 5, flexDirection: rightToLeft ? 'row-reverse' : 'row'},
}));
