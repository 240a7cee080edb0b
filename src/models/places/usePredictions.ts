import {useEffect, useRef, useState} from 'react';
import {predictPlaces, type Prediction} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import {position} from '@/platform/position';
import type {Point} from '@/platform/position/types';
import {createRequestTracker} from '@/utils/requestTracker';
import {readPlace} from './readPlace';

/** The pause between two letters is shorter than this. */
const STILL_TYPING = 200;

type Host = {onChangeText: (text: string) => void; onPick: (place: Promise<PlaceResult | undefined>) => void};

/** Suggestions for an address that is being typed, those near the phone first where it says where it is. */
export function usePredictions({onChangeText, onPick}: Host) {
  const [predictions, setPredictions] = useState<readonly Prediction[]>([]);
  const [texts] = useState(createRequestTracker);
  const here = useRef<Point>(undefined);

  useEffect(() => {
    position.current({timeout: 20_000}).then(
      found => void (here.current = found),
      () => undefined, // then they come from everywhere
    );
  }, []);

  function hide() {
    texts.invalidate();
    setPredictions([]);
  }

  return {
    predictions,
    hide,
    async type(text: string) {
      onChangeText(text);
      if (!text.trim()) return hide();
      const isLatest = texts.start();
      await new Promise(resolve => setTimeout(resolve, STILL_TYPING));
      if (!isLatest()) return;
      const found = (await predictPlaces(text, here.current))?.predictions;
      if (found && isLatest()) setPredictions(found);
    },
    pick({place_id}: Prediction) {
      hide();
      onPick(readPlace(place_id));
    },
  };
}
