import {useEffect, useRef, useState} from 'react';
import {predictPlaces, type Prediction} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {position} from '@/platform/position';
import type {Point} from '@/platform/position/types';
import {createRequestTracker} from '@/utils/requestTracker';
import {fetchPlace} from './fetchPlace';

const DEBOUNCE_MS = 200;

type Options = {
  onChangeText: (text: string) => void;
  onPick: (place: Promise<PlaceResult | undefined>) => void;
};

/** Returns autocomplete suggestions for an address input, biased towards the device position if it is available. */
export function usePredictions({onChangeText, onPick}: Options) {
  const [predictions, setPredictions] = useState<readonly Prediction[]>([]);
  const [tracker] = useState(createRequestTracker);
  const devicePosition = useRef<Point>(undefined);

  useEffect(() => {
    position.current({timeout: 20_000}).then(
      result => void (devicePosition.current = result),
      () => undefined, // suggestions then have no location bias
    );
  }, []);

  function hide() {
    tracker.invalidate();
    setPredictions([]);
  }

  async function suggest(text: string) {
    if (!text.trim()) return hide();
    const isLatest = tracker.start();
    await new Promise(resolve => setTimeout(resolve, DEBOUNCE_MS));
    if (!isLatest()) return;
    const result = (await predictPlaces(text, devicePosition.current))?.predictions;
    if (result && isLatest()) setPredictions(result);
  }

  return {
    predictions,
    hide,
    suggest,
    changeText(text: string) {
      onChangeText(text);
      void suggest(text);
    },
    pick({place_id}: Prediction) {
      hide();
      onPick(fetchPlace(place_id));
    },
  };
}
