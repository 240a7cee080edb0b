/*
 * Wraps the picker in a sheet and holds the chosen date until it is confirmed. Scrolling changes
 * only the state inside `SheetContent`; the button passes that state to `onPick`, while closing
 * the sheet discards nothing in the parent, which never saw it.
 */
import {useState, type ComponentProps} from 'react';
import {View} from 'react-native';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {Strings} from '@/languages/strings';
import {GradientButton} from '../buttons/GradientButton';
import {BottomSheetModal} from '../overlays/BottomSheetModal';
import {DateTimePicker} from './DateTimePicker';
import {notBefore} from './days';

type Props = Pick<ComponentProps<typeof DateTimePicker>, 'mode' | 'minimumDate' | 'minuteInterval'> & {
  visible: boolean;
  title?: string;
  /** The initial value. Defaults to the current time. */
  date?: Date;
  /**
   * Confirming doesn't call `onClose`, so the caller hides the sheet itself.
   */
  onPick: (date: Date) => void;
  onClose: () => void;
};

/** A bottom sheet with a date and time picker. Calls `onPick` only when the user confirms. */
export function DateTimeSheet({visible, onClose, ...contentProps}: Props) {
  return (
    <BottomSheetModal
      label={contentProps.title ?? Strings.SELECTDATEANDTIME}
      isModalVisible={visible}
      onBackdropPress={onClose}
      mainContainView={() => <SheetContent {...contentProps} onClose={onClose} />}
    />
  );
}

function SheetContent({
  title,
  date,
  minimumDate,
  minuteInterval = 5,
  mode,
  onPick,
  onClose,
}: Omit<Props, 'visible'>) {
  // Read only on mount; later changes of `date` or `minimumDate` don't move the selection. With a
  // minimum of 18:07 and no later date, it starts at 18:10.
  const [selected, setSelected] = useState(() => notBefore(date ?? new Date(), minimumDate, minuteInterval));
  return (
    <View>
      <SheetHeader title={title ?? Strings.SELECTDATEANDTIME} onClose={onClose} />
      <DateTimePicker {...{mode, minimumDate, minuteInterval}} date={selected} onDateChange={setSelected} />
      <GradientButton btnText={Strings.SELECT} marginTop={20} onPress={() => onPick(selected)} />
    </View>
  );
}
