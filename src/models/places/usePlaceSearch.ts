import {useState} from 'react';
import {googlePlacesApi} from '@/api/places';
import type {PlaceResult} from '@/domain/place/googlePlace';
import type {Point} from '@/platform/position/types';
import {createLatest} from '@/utils/latest';

/** Places for what is being typed. Only the answer to the latest text counts; without an answer the last one stays. */
export function usePlaceSearch(near: Point) {
  const [results, setResults] = useState<readonly PlaceResult[]>([]);
  const [latest] = useState(createLatest);
  return {
    results,
    async search(text: string) {
      const isLatest = latest.take();
      const found = (await googlePlacesApi(text, near))?.results;
      if (found && isLatest()) setResults(found);
    },
    clear() {
      latest.drop();
      setResults([]);
    },
  };
}
