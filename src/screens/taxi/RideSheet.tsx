import {useState, type ReactNode} from 'react';
import {ScrollView, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useBookingStyles} from '@/components/booking/styles';
import {BottomSheetWrapper} from '@/components/overlays/BottomSheetWrapper';
import {playHapticEffect} from '@/platform/haptics';

type Props = {
  minHeight: number;
  maxHeight: number;
  header?: ReactNode;
  /** How much of the sheet's lower edge other content covers. Defaults to the safe-area inset. */
  coveredHeight?: number;
  children: ReactNode;
};

/** The draggable sheet over a ride's map. Its content can be scrolled to the end at either height. */
export function RideSheet({minHeight, maxHeight, header, coveredHeight, children}: Props) {
  const {content, flex} = useBookingStyles();
  const {bottom} = useSafeAreaInsets();
  const [index, setIndex] = useState(0);
  // The content is always laid out at the full height, so part of it is below the screen while the sheet is low.
  const hiddenHeight = index === 0 ? maxHeight - minHeight : 0;

  function handleChange(next: number) {
    if (next !== index) playHapticEffect('impactMedium');
    setIndex(next);
  }

  return (
    <BottomSheetWrapper
      minSnapPoint={minHeight}
      maxSnapPoint={maxHeight}
      header={header}
      onChange={handleChange}
    >
      <ScrollView
        style={flex}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        tabIndex={0}
      >
        <View style={[content, {paddingTop: 4, marginBottom: hiddenHeight + (coveredHeight ?? bottom)}]}>
          {children}
        </View>
      </ScrollView>
    </BottomSheetWrapper>
  );
}
