import {useState} from 'react';
import {Actions} from '@/actions/actions';
import type {SearchResult} from '@/domain/catalogue/product';
import type {SearchParams} from '@/domain/catalogue/routeData';
import {createRequestTracker} from '@/utils/requestTracker';

/** Searches on every keystroke, without debouncing, and drops stale responses. */
export function useSearch(scope: SearchParams | undefined) {
  const [text, setText] = useState('');
  const [results, setResults] = useState<readonly SearchResult[]>([]);
  const [hasNoResults, setHasNoResults] = useState(false);
  const [tracker] = useState(createRequestTracker);

  async function search(keyword: string) {
    const isLatest = tracker.start();
    setText(keyword);
    const matches = keyword ? await fetchResults(keyword, scope) : undefined;
    if (!isLatest()) return;
    setResults(matches ?? []);
    setHasNoResults(matches?.length === 0);
  }
  return {text, search, results, hasNoResults};
}

const scopedSearches = {
  Category: Actions.onSearchByCategory,
  Vendor: Actions.onSearchByVendor,
  Brand: Actions.onSearchByBrand,
};

/** Returns undefined on failure. No error is shown, because the next keystroke searches again. */
async function fetchResults(
  keyword: string,
  scope: SearchParams | undefined,
): Promise<readonly SearchResult[] | undefined> {
  const scopedSearch = scope && scopedSearches[scope.type];
  try {
    const {data} = await (scopedSearch
      ? scopedSearch([scope.id], {keyword})
      : Actions.onGlobalSearch({keyword}));
    return data ?? [];
  } catch {
    return undefined;
  }
}
