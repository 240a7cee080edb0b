/*
 * Shows a payment message over the screen and reports once a fixed wait has passed. Becoming
 * visible starts a timer; hiding or unmounting clears it, so a wait that is cut short never
 * reports. The overlay doesn't hide itself: the parent has to change isModalVisible.
 */
import {useEffect, useEffectEvent} from 'react';
import {Image, Text, View} from 'react-native';
import {Overlay} from '@/components/overlays/Overlay';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {height} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

const WAIT_MS = 2000;

type Props = {
  isModalVisible?: boolean;
  /** Called when the wait is over. */
  updateModalState?: () => void;
};

/** Covers the screen for two seconds. No booking screen shows it: their buttons show the progress. */
function ProcessingPaymentModal({isModalVisible = false, updateModalState}: Props) {
  const styles = useStyles();
  // Reads the newest updateModalState when the timer fires. The callback can therefore stay out of
  // the effect's dependencies, and a parent that passes a new function on each render doesn't
  // restart the wait.
  const finish = useEffectEvent(() => updateModalState?.());
  useEffect(() => {
    if (!isModalVisible) return;
    const timer = setTimeout(() => finish(), WAIT_MS);
    return () => clearTimeout(timer);
  }, [isModalVisible]);
  return (
    <Overlay label={Strings.PROCESSINGPAYMENT} visible={isModalVisible} position="bottom">
      <View style={styles.screen}>
        <Image source={ImageMap.cabLarge} />
        <Text style={styles.text}>{Strings.PROCESSINGPAYMENT}</Text>
      </View>
    </Overlay>
  );
}

/**
 * Passes no callback, so the overlay simply stays after the wait.
 */
export const ProcessingPaymentPreview = () => <ProcessingPaymentModal isModalVisible />;

const useStyles = makeStyles(t => ({
  screen: {
    height,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    backgroundColor: t.surface,
  },
  text: t.type('medium', 14),
}));
