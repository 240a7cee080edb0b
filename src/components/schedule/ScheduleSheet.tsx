/*
 * Puts the schedule step into a bottom sheet with a button to finish. `ScheduleStep` reports each
 * cart line through `onStartChange`, and `finish` comes from the same `useScheduleStep` call,
 * which links the reports to the button. `onClose` is shared by the overlay's back action, the
 * sheet's header and the hook.
 */
import {ScrollView} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Overlay} from '@/components/overlays/Overlay';
import {TallSheet} from '@/components/overlays/TallSheet';
import {Strings} from '@/languages/strings';
import {useScheduleStep} from '@/models/cart/useScheduleStep';
import {gutter} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {ScheduleStep} from './ScheduleStep';

type Props = {isVisible: boolean; onClose: () => void};

/** Asks for the start of services that were added to the cart without one. */
export const ScheduleSheet = ({isVisible, onClose}: Props) => (
  <Overlay label={Strings.SELECTTIME} visible={isVisible} position="bottom" onBack={onClose}>
    <Content onClose={onClose} />
  </Overlay>
);

/**
 * Kept apart from `ScheduleSheet` so that the hook's state belongs to the overlay's content and
 * lasts as long as the overlay keeps that mounted.
 */
function Content({onClose}: Pick<Props, 'onClose'>) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const {onStartChange, finish} = useScheduleStep(onClose);
  return (
    <TallSheet title={Strings.SELECTTIME} onClose={onClose} headerStyle={styles.header}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ScheduleStep onStartChange={onStartChange} />
      </ScrollView>
      <GradientButton
        btnText={Strings.DONE}
        onPress={finish}
        containerStyle={[styles.button, {marginBottom: bottom + 12}]}
      />
    </TallSheet>
  );
}

/**
 * `content` pads by `gutter`, which the day and time strips of `ScheduleStep` cancel with a
 * negative margin to reach the sheet's edges.
 */
const useStyles = makeStyles(() => ({
  header: {paddingHorizontal: gutter, paddingTop: 10},
  content: {paddingHorizontal: gutter},
  button: {marginTop: 12, marginHorizontal: gutter},
}));
