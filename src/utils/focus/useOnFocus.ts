import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {runWhileFocused} from './runWhileFocused';

/** Runs each time the screen comes to the front, the first time included. What it answers runs when the screen is left. */
export function useOnFocus(job: () => void | (() => void)) {
  const navigation = useNavigation();
  const run = useEffectEvent(job);
  useEffect(() => runWhileFocused(navigation, () => run()), [navigation]);
}
