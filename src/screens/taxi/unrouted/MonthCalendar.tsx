/*
 * Draws a month grid for picking a day and reports the pick through `onDayPress`. The only
 * changing state is `month`, the first day of the visible month, which the arrows and a horizontal
 * swipe move by one. The cells are computed from it on each render, while the selection belongs to
 * the parent and comes back as `selectedDate`.
 */
import dayjs, {type Dayjs} from 'dayjs';
import {useState} from 'react';
import {PanResponder, Text, View} from 'react-native';
import {createDateFormat} from '@/components/dates/days';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {Tap} from '@/components/Tap';
import {currentLanguage} from '@/languages/strings';
import {rightToLeft} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';

/** `month` starts at 1, and `dateString` is YYYY-MM-DD. */
export type CalendarDay = {dateString: string; year: number; month: number; day: number};

type Props = {selectedDate?: string; onDayPress?: (day: CalendarDay) => void};

const SWIPE_DISTANCE = 30;
/** Six weeks fit every month, so the arrows stay in place from one month to the next. */
const CELL_COUNT = 42;

/**
 * Day.js counts months from 0, so January needs the added 1.
 */
const toCalendarDay = (date: Dayjs): CalendarDay => ({
  dateString: date.format('YYYY-MM-DD'),
  year: date.year(),
  month: date.month() + 1,
  day: date.date(),
});

const format = (date: Dayjs, options: Intl.DateTimeFormatOptions) =>
  createDateFormat(currentLanguage(), options).format(date.toDate());

const monthName = (date: Dayjs) => format(date, {month: 'long', year: 'numeric'});

/** Shows one month at a time; the arrows or a swipe change it. Days before today are disabled. */
export function MonthCalendar({selectedDate, onDayPress}: Props) {
  const styles = useStyles();
  // Fixed at mount, so the days that count as past don't change while the calendar stays open.
  const [today] = useState(() => dayjs());
  // An empty string must become undefined: Day.js reads undefined as now but an empty string as an
  // invalid date.
  const [month, setMonth] = useState(() => dayjs(selectedDate || undefined).startOf('month'));
  // Created once, so its handlers see only the first render's values. The month therefore changes
  // through an updater function; reading `month` here would always start from the initial one.
  const [swipe] = useState(() =>
    PanResponder.create({
      // Capturing takes the gesture from the day cell under the finger once it has moved more than
      // 30 sideways. Shorter moves stay with the cell and can still be a tap.
      onMoveShouldSetPanResponderCapture: (_, {dx}) => Math.abs(dx) > SWIPE_DISTANCE,
      // The comparison `dx < 0` is evaluated first. Left to right, a swipe of -80 gives true ===
      // false, so the month advances by 1; right to left, the same swipe goes back by 1.
      onPanResponderRelease: (_, {dx}) =>
        setMonth(current => current.add(dx < 0 === rightToLeft ? -1 : 1, 'month')),
    }),
  );
  // Starts at the first day of the week that holds the 1st. If weeks start on Sunday and the 1st
  // is a Wednesday, three cells come before it. The worst case is 6 + 31 = 37 cells, more than
  // five weeks but within 42.
  const cells = Array.from({length: CELL_COUNT}, (_, i) => month.startOf('week').add(i, 'day'));

  // The icon is mirrored for the back arrow in left-to-right layouts and for the forward arrow in
  // right-to-left ones. The spoken label names the month the arrow leads to.
  const renderArrow = (step: -1 | 1) => (
    <HeaderIcon
      icon={ImageMap.icgo3}
      accessibilityLabel={monthName(month.add(step, 'month'))}
      onPress={() => setMonth(month.add(step, 'month'))}
      iconStyle={[styles.arrow, step < 0 !== rightToLeft && styles.flipped]}
    />
  );

  function renderCell(date: Dayjs, i: number) {
    // Days of the neighbouring months become blank cells that still take up space, which keeps
    // each date under its weekday.
    if (!date.isSame(month, 'month')) return <View key={i} style={styles.cell} />;
    const day = toCalendarDay(date);
    // Compared as text, so `selectedDate` must have the same YYYY-MM-DD form to be highlighted.
    const isSelected = day.dateString === selectedDate;
    // Compares whole days, so today itself stays enabled at any hour.
    const isPast = date.isBefore(today, 'day');
    return (
      <Tap
        // A reused cell would receive the browser's click at the end of a swipe.
        key={day.dateString}
        accessibilityLabel={`${day.day} ${monthName(date)}`}
        accessibilityState={{selected: isSelected}}
        disabled={isPast}
        onPress={() => onDayPress?.(day)}
        style={[styles.cell, isPast && styles.past]}
      >
        <View style={[styles.disc, isSelected && styles.selectedDisc]}>
          <Text style={[styles.day, isSelected && styles.selectedDay]}>{day.day}</Text>
        </View>
      </Tap>
    );
  }

  // The weekday letters are formatted from the first seven cells, so the headings follow whichever
  // day the week starts on.
  return (
    <View {...swipe.panHandlers} style={styles.calendar}>
      <View style={styles.header}>
        {renderArrow(-1)}
        <Text role="heading" style={styles.month}>
          {monthName(month)}
        </Text>
        {renderArrow(1)}
      </View>
      <View style={styles.grid}>
        {cells.slice(0, 7).map(date => (
          <View key={date.day()} style={styles.cell}>
            <Text style={styles.weekday}>{format(date, {weekday: 'narrow'})}</Text>
          </View>
        ))}
      </View>
      <View style={styles.grid}>{cells.map(renderCell)}</View>
    </View>
  );
}

/**
 * Seven cells of 14.28% make 99.96%, just under a full row; rounding up to 14.29% would exceed
 * 100% and push the seventh day onto the next line.
 */
const useStyles = makeStyles(t => ({
  calendar: {paddingHorizontal: 8, userSelect: 'none'},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 8},
  month: t.type('bold', 14),
  arrow: {width: 25, height: 25, tintColor: t.accent},
  flipped: {transform: [{scaleX: -1}]},
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: '14.28%', height: 38, alignItems: 'center', justifyContent: 'center'},
  past: {opacity: 0.35},
  weekday: t.type('medium', 11, t.textSecondary),
  disc: {width: 34, height: 34, borderRadius: t.radius.full, alignItems: 'center', justifyContent: 'center'},
  selectedDisc: {backgroundColor: t.primary},
  day: t.type('medium', 13),
  selectedDay: {color: t.onPrimary},
}));
