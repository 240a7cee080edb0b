import dayjs from 'dayjs';
import {useState} from 'react';
import {Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import type {CartModel} from '@/models/cart/useCart';
import {openRoute} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** Chips for "now" and "schedule". They show the schedule that the server has confirmed. */
export function ScheduleRow({model: {details, setSchedule}}: {model: CartModel}) {
  const card = useCardStyles();
  const styles = useStyles();
  const isSignedIn = useAppSelector(selectSignedIn);
  const {schedule, pickTime} = details;
  const isNow = schedule === null;
  const [hasSentNow, setSentNow] = useState(false);

  const chip = (isSelected: boolean, text: string, onPress: () => unknown) => (
    <Tap
      onPress={onPress}
      accessibilityState={{selected: isSelected}}
      style={[styles.chip, isSelected && styles.selected]}
    >
      <Text style={[styles.text, isSelected && styles.selectedText]}>{text}</Text>
    </Tap>
  );

  return (
    <View style={[card.card, styles.row]}>
      {chip(isNow, Strings.NOW, async () => {
        // "Now" is also shown for a cart without a stored choice, so the first tap always sends it.
        if (!hasSentNow || !isNow) setSentNow(await setSchedule(null));
      })}
      {/* The server can't find a guest's cart by this request, so the time would be lost. */}
      {chip(!isNow, Strings.SCHEDULE_ORDER, () =>
        isSignedIn ? pickTime('scheduled_date_time') : openRoute('outerScreen'),
      )}
      {schedule ? <Text style={card.text}>{dayjs(schedule).format('DD MMM,YYYY HH:mm')}</Text> : null}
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
