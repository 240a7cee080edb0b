/*
 * Loads the scheduled cart lines and shows a strip of days and a strip of times for each.
 * `useServiceStart` holds the chosen start of a line: presses on the pills go to it, and the
 * selection shown is read back from it. Each line tells the parent whether its start is complete.
 * One clock, `useCurrentMinute`, supplies both the first day and the check for past times, so an
 * open screen keeps up with the time.
 */
import dayjs from 'dayjs';
import {useEffect, useState} from 'react';
import {ActivityIndicator, Text, View} from 'react-native';
import {addDays, createDateFormat, daysBetween} from '@/components/dates/days';
import {Pill} from '@/components/buttons/Pill';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {ScrollStrip} from '@/components/lists/ScrollStrip';
import {TryAgain} from '@/components/lists/TryAgain';
import type {CartLine} from '@/domain/cart/records';
import {productTitle} from '@/domain/catalogue/productView';
import {formatDay, isStartPast, timeforMarkedQuestion} from '@/domain/menu/serviceSlots';
import {currentLanguage, Strings} from '@/languages/strings';
import {useScheduledLines} from '@/models/cart/useScheduledLines';
import {useServiceStart} from '@/models/cart/useServiceStart';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {gutter} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {useCurrentMinute} from './useCurrentMinute';

const DAYS_PER_PAGE = 21;
/** The slots open scrolled to the morning rather than to midnight. */
const MORNING = '09:00';

/**
 * Should keep its identity between renders, since every new function makes each line report again.
 */
type Props = {onStartChange: (lineId: number, isComplete: boolean) => void};

/** Offers a day and a time for every scheduled service in the cart. */
export function ScheduleStep({onStartChange}: Props) {
  const {accent} = useTheme();
  const lines = useScheduledLines();
  if (lines.isLoading) return <ActivityIndicator color={accent} aria-label={Strings.LOADING} />;
  // An empty array is truthy, so a cart without scheduled services renders nothing here instead of
  // the retry button.
  if (!lines.data) return <TryAgain onPress={lines.reload} />;
  return lines.data.map(line => <LineSchedule key={line.id} line={line} onStartChange={onStartChange} />);
}

function LineSchedule({line, onStartChange}: Props & {line: CartLine}) {
  const styles = useStyles();
  const {start, chooseDay, chooseTime} = useServiceStart(line);
  const isComplete = Boolean(start.day && start.time);
  // Runs on mount as well, so the parent also learns of lines that start out incomplete or already
  // have a saved start. A day without a time counts as incomplete.
  useEffect(() => onStartChange(line.id, isComplete), [onStartChange, line.id, isComplete]);
  const now = useCurrentMinute();
  const title = productTitle(line.product);
  const isPast = (time: string) => isStartPast({day: start.day, time}, now);
  // A chosen time is brought into view. Otherwise it is the first slot from `MORNING` on that is
  // not past, or -1 if there is none. Times are compared as text, which follows the clock only
  // with two-digit hours: '10:30' comes after '09:00', but '9:30' would come after both.
  const slotInView = timeforMarkedQuestion.findIndex(({selectedTime}) =>
    start.time ? selectedTime === start.time : selectedTime >= MORNING && !isPast(selectedTime),
  );
  return (
    <View role="group" aria-label={title} style={styles.line}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <CalendarStrip today={now} selected={start.day} onSelect={chooseDay} />
      <Text style={styles.question}>{Strings.WHAT_TIME_WOULD_YOU_LIKE_US_TO_START.trim()}</Text>
      <ScrollStrip indexInView={slotInView} style={styles.strip}>
        {timeforMarkedQuestion.map(({id, time, selectedTime}) => (
          <Pill
            key={id}
            role="radio"
            label={time}
            isSelected={selectedTime === start.time}
            disabled={isPast(selectedTime)}
            onPress={() => chooseTime(selectedTime)}
          />
        ))}
      </ScrollStrip>
    </View>
  );
}

type CalendarProps = {today: Date; selected: string | undefined; onSelect: (day: string) => void};

/** The days from today on. The button at its end adds more. */
function CalendarStrip({today, selected, onSelect}: CalendarProps) {
  const styles = useStyles();
  // Pill number n stands for today plus n days, so the distance in days is also the index. Without
  // a chosen day, -1 matches no pill.
  const selectedIndex = selected ? daysBetween(today, dayjs(selected).toDate()) : -1;
  // Makes the first render long enough to include the chosen day. A day 30 days ahead has index 30
  // and needs 31 pills, more than the usual 21. Each press on the end button then adds 21.
  const [count, setCount] = useState(Math.max(DAYS_PER_PAGE, selectedIndex + 1));
  // These formats serve the labels alone. `onSelect` gets its day from `formatDay`, so the stored
  // value does not come from the translated text.
  const weekday = createDateFormat(currentLanguage(), {weekday: 'short'});
  const dayOfMonth = createDateFormat(currentLanguage(), {day: 'numeric', month: 'short'});
  return (
    <ScrollStrip indexInView={selectedIndex} style={styles.strip}>
      {Array.from({length: count}, (_, index) => addDays(today, index)).map((date, index) => (
        <Pill
          key={index}
          role="radio"
          label={`${index ? weekday.format(date) : Strings.TODAY}\n${dayOfMonth.format(date)}`}
          isSelected={index === selectedIndex}
          onPress={() => onSelect(formatDay(date))}
        />
      ))}
      <HeaderIcon
        icon={ImageMap.goRight}
        iconStyle={mirrored}
        accessibilityLabel={Strings.LATER_DAYS}
        onPress={() => setCount(count + DAYS_PER_PAGE)}
      />
    </ScrollStrip>
  );
}

/**
 * `strip` cancels a parent's horizontal padding of `gutter`. In a parent with other padding, the
 * strips would stop short of the edges or run past them.
 */
const useStyles = makeStyles(t => ({
  line: {gap: 12, marginBottom: 24},
  title: t.type('bold', 14),
  question: t.type('medium', 12, t.textSecondary),
  strip: {marginHorizontal: -gutter},
}));
