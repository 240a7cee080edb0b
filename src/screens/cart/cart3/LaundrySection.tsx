import {Image, Text, View} from 'react-native';
import {LabelledBoxInput} from '@/components/inputs/LabelledBoxInput';
import {Tap} from '@/components/Tap';
import {formatDateTime} from '@/languages/formatDateTime';
import {Strings} from '@/languages/strings';
import type {OrderDetailsModel} from '@/models/cart/useOrderDetails';
import {useCardStyles} from '@/theme/cards';
import {halfRow} from '@/theme/common';
import {ImageMap, type BundledImage} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

const comments = [
  ['comment_for_pickup_driver', 'COMMENTFORPICKUPDRIVER', 'PLACEHOLDERCOMMENTFORPICKUPDRIVER'],
  ['comment_for_dropoff_driver', 'COMMENTFORDROPUPDRIVER', 'PLACEHOLDERCOMMENTFORDROPUPDRIVER'],
  ['comment_for_vendor', 'COMMENTFORVENDOR', 'PLACEHOLDERCOMMENTFORVENDOR'],
] as const;

/** The comments for both drivers and the vendor, and the pick-up and drop-off times. */
export function LaundrySection({details}: {details: OrderDetailsModel}) {
  const card = useCardStyles();
  const styles = useStyles();
  const {laundry, setLaundry, pickTime} = details;
  return (
    <View style={card.card}>
      {comments.map(([field, label, placeholder]) => (
        <LabelledBoxInput
          key={field}
          label={Strings[label]}
          placeholder={Strings[placeholder]}
          value={laundry[field] ?? ''}
          onChangeText={text => setLaundry(field, text)}
          returnKeyType="done"
          labelStyle={card.text}
          textInputStyle={styles.input}
          marginBottomTxt={6}
          marginBottom={12}
        />
      ))}
      <View style={styles.times}>
        <TimeButton
          icon={ImageMap.pickUpSchedule}
          label={Strings.SCEDULEPICKUP}
          time={laundry.schedule_pickup}
          onPress={() => pickTime('schedule_pickup')}
        />
        <TimeButton
          icon={ImageMap.dropOffSchedule}
          label={Strings.SCEDULEDROP}
          time={laundry.schedule_dropoff}
          onPress={() => pickTime('schedule_dropoff')}
        />
      </View>
    </View>
  );
}

type TimeButtonProps = {icon: BundledImage; label: string; time: string | null; onPress: () => void};

function TimeButton({icon, label, time, onPress}: TimeButtonProps) {
  const card = useCardStyles();
  const styles = useStyles();
  return (
    <Tap onPress={onPress} style={styles.time}>
      <Image source={icon} style={card.icon} />
      <Text style={[card.link, styles.centered]}>{label}</Text>
      {time ? <Text style={[styles.selected, styles.centered]}>{formatDateTime(time)}</Text> : null}
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  input: t.type('regular', 12),
  times: {flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(10)},
  time: {
    ...halfRow,
    alignItems: 'center',
    gap: 4,
    padding: moderateScale(10),
    borderRadius: t.radius.md,
    backgroundColor: t.tint,
  },
  selected: t.type('medium', 11),
  centered: {textAlign: 'center'},
}));
