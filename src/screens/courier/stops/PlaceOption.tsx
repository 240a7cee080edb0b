import {Image, Text} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {Tap} from '@/components/Tap';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';

/** A row below a stops form: a suggestion, a saved address, or, as a link, the way to the map. */
export function PlaceOption({text, isLink, onPress}: {text: string; isLink?: boolean; onPress: () => void}) {
  const styles = useStyles();
  const {row, icon, flex, link} = useBookingStyles();
  return (
    <Tap onPress={onPress} style={[row, styles.option]}>
      <Image source={ImageMap.locationCourier} style={[icon, !isLink && styles.muted]} />
      <Text numberOfLines={2} style={[isLink ? link : styles.text, flex]}>
        {text}
      </Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  option: {minHeight: 54, borderBottomWidth: 1, borderColor: t.border},
  muted: {tintColor: t.textMuted},
  text: t.type('regular', 12),
}));
