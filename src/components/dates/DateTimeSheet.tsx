import {useState, type ComponentProps} from 'react';
import {Text, View} from 'react-native';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {GradientButton} from '../buttons/GradientButton';
import {HeaderIcon} from '../headers/HeaderIcon';
import {BottomSheetModal} from '../overlays/BottomSheetModal';
import {notBefore} from './days';
import {DateTimePicker} from './DateTimePicker';

type Props = Pick<ComponentProps<typeof DateTimePicker>, 'mode' | 'minimumDate' | 'minuteInterval'> & {
  visible: boolean;
  title?: string;
  /** Where the wheels start; now, when nothing is chosen yet. */
  date?: Date | null;
  onPick: (date: Date) => void;
  onClose: () => void;
};

/** Asks for a moment: nothing changes until the button is pressed. */
export function DateTimeSheet({visible, onClose, ...choice}: Props) {
  return (
    <BottomSheetModal
      isModalVisible={visible}
      onBackdropPress={onClose}
      mainContainView={() => <Choice {...choice} onClose={onClose} />}
    />
  );
}

function Choice({
  title,
  date,
  minimumDate,
  minuteInterval = 5,
  mode,
  onPick,
  onClose,
}: Omit<Props, 'visible'>) {
  const styles = useStyles();
  const [chosen, setChosen] = useState(() => {
    const start = date ?? new Date();
    return notBefore(start, date ? minimumDate : start, minuteInterval);
  });
  return (
    <View>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title ?? Strings.SELECTDATEANDTIME}
        </Text>
        <HeaderIcon icon={ImageMap.crossB} onPress={onClose} accessibilityLabel={Strings.CANCEL} />
      </View>
      <DateTimePicker {...{mode, minimumDate, minuteInterval}} date={chosen} onDateChange={setChosen} />
      <GradientButton btnText={Strings.SELECT} marginTop={20} onPress={() => onPick(chosen)} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: moderateScale(8),
  },
  title: {flex: 1, fontFamily: t.fonts.bold, fontSize: textScale(15), color: t.text},
}));
