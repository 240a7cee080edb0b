import dayjs from 'dayjs';
import {useState} from 'react';
import {Text, View} from 'react-native';
import {DateTimeSheet} from '@/components/dates/DateTimeSheet';
import {Tap} from '@/components/Tap';
import {scheduledTime, type Schedule} from '@/domain/cart/schedule';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTimeSheet} from './useTimeSheet';

type Props = {schedule: Schedule | undefined; onChange: (schedule: Schedule) => Promise<boolean>};

/** Chips for "now" and "schedule". They show the schedule that the server has confirmed. */
export function ScheduleRow({schedule, onChange}: Props) {
  const card = useCardStyles();
  const styles = useStyles();
  const isSignedIn = useAppSelector(selectSignedIn);
  const time = scheduledTime(schedule);
  const [hasSentNow, setSentNow] = useState(false);
  const sheet = useTimeSheet({time, onPick: picked => void onChange({type: 'schedule', time: picked})});

  const chip = (type: Schedule['type'], text: string, onPress: () => unknown) => {
    const isSelected = schedule?.type === type;
    return (
      <Tap
        onPress={onPress}
        accessibilityState={{selected: isSelected}}
        style={[styles.chip, isSelected && styles.selected]}
      >
        <Text style={[styles.text, isSelected && styles.selectedText]}>{text}</Text>
      </Tap>
    );
  };

  return (
    <View style={[card.card, styles.row]}>
      {chip('now', Strings.NOW, async () => {
        // "Now" is also shown for a cart without a stored choice, so the first tap always sends it.
        if (!hasSentNow || schedule?.type !== 'now') setSentNow(await onChange({type: 'now'}));
      })}
      {/* The server can't find a guest's cart by this request, so the time would be lost. */}
      {chip('schedule', Strings.SCHEDULE_ORDER, isSignedIn ? sheet.open : () => openRoute('outerScreen'))}
      {time ? <Text style={card.text}>{dayjs(time).format('DD MMM,YYYY HH:mm')}</Text> : null}
      <DateTimeSheet {...sheet.props} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: moderateScale(10)},
  chip: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: moderateScale(14),
    borderRadius: t.radius.md,
    backgroundColor: t.tint,
  },
  selected: {backgroundColor: t.primary},
  text: t.type('medium', 12, t.accent),
  selectedText: {color: t.onPrimary},
}));
