import {useState} from 'react';
import type {SearchResult} from '@/domain/catalogue/product';
import type {SearchParams} from '@/domain/catalogue/routeData';
import {createRequestTracker} from '@/utils/requestTracker';
import {fetchSearchResults} from './fetchSearchResults';

/** Searches on every keystroke, without debouncing, and drops stale responses. */
export function useSearch(scope: SearchParams | undefined) {
  const [text, setText] = useState('');
  const [results, setResults] = useState<readonly SearchResult[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const [tracker] = useState(createRequestTracker);

  async function search(keyword: string) {
    const isLatest = tracker.start();
    setText(keyword);
    const matches = keyword ? await fetchSearchResults(scope, {keyword}).catch(() => undefined) : undefined;
    if (!isLatest()) return;
    setResults(matches);
    setHasFailed(keyword !== '' && !matches);
  }
  return {
    text,
    search,
    /** Undefined while the text is empty, until the first response, and after a failure. */
    results,
    hasFailed,
  };
}
