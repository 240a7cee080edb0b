import {useState} from 'react';
import {googlePlacesApi} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import type {Point} from '@/platform/position/types';
import {createRequestTracker} from '@/utils/requestTracker';

/** Searches places as the user types. Stale responses are dropped, and a failed request keeps the previous results. */
export function usePlaceSearch(near: Point) {
  const [results, setResults] = useState<readonly PlaceResult[]>([]);
  const [tracker] = useState(createRequestTracker);
  return {
    results,
    async search(text: string) {
      const isLatest = tracker.start();
      const places = (await googlePlacesApi(text, near))?.results;
      if (places && isLatest()) setResults(places);
    },
    clear() {
      tracker.invalidate();
      setResults([]);
    },
  };
}
