import {useLayoutEffect, useRef, useState} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {currentLanguage, Strings} from '@/languages/strings';
import {rightToLeft} from '@/theme/direction';
import {makeStyles} from '@/theme/styles';
import {addDays, daysBetween, notBefore, startOfDay, getDateFormats} from './days';
import {Wheel, ROW_HEIGHT} from './Wheel';

type Props = {
  date: Date;
  /** Called on every change, never with a date before `minimumDate`. */
  onDateChange: (date: Date) => void;
  mode?: 'datetime' | 'date' | 'time';
  minimumDate?: Date;
  /** Step of the minute wheel. */
  minuteInterval?: number;
  style?: StyleProp<ViewStyle>;
};

/** A year. Orders may be scheduled at any later time too, but the wheel renders all its rows. */
const DAY_COUNT = 365;

const range = (length: number, format: (i: number) => string) => Array.from({length}, (_, i) => format(i));
const twoDigits = (n: number) => String(n).padStart(2, '0');

/** A wheel picker for date and time that looks the same on every platform and uses the app's language. */
export function DateTimePicker({
  date,
  onDateChange,
  mode = 'datetime',
  minimumDate,
  minuteInterval = 5,
  style,
}: Props) {
  const styles = useStyles();
  const [firstDay] = useState(() => startOfDay(minimumDate ?? new Date()));
  const [formats] = useState(() => getDateFormats(currentLanguage()));
  const [days] = useState(() =>
    range(DAY_COUNT, i =>
      daysBetween(new Date(), addDays(firstDay, i)) === 0
        ? Strings.TODAY
        : formats.formatDay(addDays(firstDay, i)),
    ),
  );

  const dayIndex = (of: Date) => Math.min(DAY_COUNT - 1, Math.max(0, daysBetween(firstDay, of)));
  /** The wheels' date while one scrolls. It may be before `minimumDate`, on the way to a later one. */
  const [draft, setDraft] = useState<Date>();
  const shown = draft ?? date;
  /** Two wheels may move before the next render. */
  const latest = useRef(shown);
  useLayoutEffect(() => {
    latest.current = shown;
  });
  const [hour, minute] = [shown.getHours(), shown.getMinutes()];

  function update(change: {day?: number; hour?: (current: number) => number; minute?: number}) {
    const current = latest.current;
    const currentHour = current.getHours();
    const next = addDays(firstDay, change.day ?? dayIndex(current));
    next.setHours(change.hour?.(currentHour) ?? currentHour, change.minute ?? current.getMinutes(), 0, 0);
    latest.current = next;
    setDraft(next);
    onDateChange(notBefore(next, minimumDate, minuteInterval));
  }

  const {dayPeriods} = formats;
  const hours = dayPeriods ? range(12, i => String(i || 12)) : range(24, twoDigits);
  const onSettle = () => setDraft(undefined);
  return (
    <View style={[styles.row, style]}>
      <View style={styles.highlight} />
      {mode === 'time' ? null : (
        <Wheel
          label={Strings.SELECTDATEANDTIME}
          values={days}
          index={dayIndex(shown)}
          onChange={i => update({day: i})}
          onSettle={onSettle}
          style={styles.days}
        />
      )}
      {mode === 'date' ? null : (
        // Hours and minutes are read from left to right in every language.
        <View style={styles.time}>
          <Wheel
            label={Strings.SELECTTIME}
            values={hours}
            index={dayPeriods ? hour % 12 : hour}
            onChange={i => update({hour: current => (dayPeriods && current >= 12 ? i + 12 : i)})}
            onSettle={onSettle}
          />
          <Wheel
            label={Strings.SELECTTIME}
            values={range(60 / minuteInterval, i => twoDigits(i * minuteInterval))}
            index={Math.floor(minute / minuteInterval)}
            onChange={i => update({minute: i * minuteInterval})}
            onSettle={onSettle}
          />
          {dayPeriods ? (
            <Wheel
              label={Strings.SELECTTIME}
              values={dayPeriods}
              index={hour < 12 ? 0 : 1}
              onChange={i => update({hour: current => (current % 12) + i * 12})}
              onSettle={onSettle}
            />
          ) : null}
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', justifyContent: 'center'},
  highlight: {
    position: 'absolute',
    start: 0,
    end: 0,
    top: ROW_HEIGHT * 2,
    height: ROW_HEIGHT,
    borderRadius: t.radius.md,
    backgroundColor: t.surfaceVariant,
  },
  days: {flex: 6},
  time: {flex: 5, flexDirection: rightToLeft ? 'row-reverse' : 'row'},
}));
