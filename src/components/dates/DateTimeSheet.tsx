import {useState, type ComponentProps} from 'react';
import {View} from 'react-native';
import {Strings} from '@/languages/strings';
import {GradientButton} from '../buttons/GradientButton';
import {BottomSheetModal} from '../overlays/BottomSheetModal';
import {SheetHead} from '../overlays/SheetHead';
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
  const [chosen, setChosen] = useState(() => {
    const start = date ?? new Date();
    return notBefore(start, date ? minimumDate : start, minuteInterval);
  });
  return (
    <View>
      <SheetHead title={title ?? Strings.SELECTDATEANDTIME} onClose={onClose} />
      <DateTimePicker {...{mode, minimumDate, minuteInterval}} date={chosen} onDateChange={setChosen} />
      <GradientButton btnText={Strings.SELECT} marginTop={20} onPress={() => onPick(chosen)} />
    </View>
  );
}
