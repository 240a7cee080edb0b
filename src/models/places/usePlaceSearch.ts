import {useState} from 'react';
import {googlePlacesApi} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import type {Point} from '@/platform/position/types';
import {createRequestTracker} from '@/utils/requestTracker';

/** Places for what is being typed. Only the answer to the latest text counts; without an answer the last one stays. */
export function usePlaceSearch(near: Point) {
  const [results, setResults] = useState<readonly PlaceResult[]>([]);
  const [latest] = useState(createRequestTracker);
  return {
    results,
    async search(text: string) {
      const isLatest = latest.start();
      const found = (await googlePlacesApi(text, near))?.results;
      if (found && isLatest()) setResults(found);
    },
    clear() {
      latest.invalidate();
      setResults([]);
    },
  };
}
