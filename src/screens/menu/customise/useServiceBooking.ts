import {useEffect, useEffectEvent, useState} from 'react';
import {isCustomisable, isScheduled} from '@/domain/menu/menuItem';
import {Strings} from '@/languages/strings';
import {useScheduleStep} from '@/models/cart/useScheduleStep';
import {playHapticEffect} from '@/platform/haptics';
import {showSuccess} from '@/utils/feedback/messages';
import {useCustomisation, type CustomisationProps} from './useCustomisation';

/** The steps of booking a service: choose its options and add it; then, if it is scheduled, choose a time. */
export function useServiceBooking(props: CustomisationProps) {
  const choice = useCustomisation(props, 'single');
  const [step, setStep] = useState<'options' | 'schedule'>('options');
  const needsTime = isScheduled(props.product);
  const {onStartChange, finish} = useScheduleStep(choice.close);

  function onAdded() {
    showSuccess(Strings.SERVICE_ADDED);
    playHapticEffect('impactLight');
    if (needsTime) setStep('schedule');
    else choice.close();
  }
  const add = () => void choice.add().then(response => response && onAdded());

  // With nothing to choose, the service is added as soon as it has loaded.
  const addsAtOnce = needsTime && !isCustomisable(props.product) && choice.details !== undefined;
  const addOnce = useEffectEvent(() => {
    if (choice.isOpen()) add();
  });
  useEffect(() => {
    if (addsAtOnce) addOnce();
  }, [addsAtOnce]);

  return {
    choice,
    step,
    buttonLabel: needsTime && step === 'options' ? Strings.SERVICE_CONTINUE : Strings.ADD_ITEM,
    onButtonPress: () => (step === 'schedule' ? finish() : add()),
    onStartChange,
  };
}
