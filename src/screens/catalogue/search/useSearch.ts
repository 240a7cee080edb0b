import {useState} from 'react';
import {Actions} from '@/actions/actions';
import type {SearchResult} from '@/domain/catalogue/product';
import type {SearchParams} from '@/domain/catalogue/routeData';
import {createRequestTracker} from '@/utils/requestTracker';

/** Every letter asks at once; only the answer to the text that stands there counts. */
export function useSearch(scope: SearchParams | undefined) {
  const [text, setText] = useState('');
  const [hits, setHits] = useState<readonly SearchResult[]>([]);
  const [nothingFits, setNothingFits] = useState(false);
  const [latest] = useState(createRequestTracker);

  async function search(keyword: string) {
    const isLatest = latest.start();
    setText(keyword);
    const found = keyword ? await find(keyword, scope) : undefined;
    if (!isLatest()) return;
    setHits(found ?? []);
    setNothingFits(found?.length === 0);
  }
  return {text, search, hits, nothingFits};
}

const within = {
  Category: Actions.onSearchByCategory,
  Vendor: Actions.onSearchByVendor,
  Brand: Actions.onSearchByBrand,
};

/** Nothing when the search failed: the next letter asks again. */
async function find(
  keyword: string,
  scope: SearchParams | undefined,
): Promise<readonly SearchResult[] | undefined> {
  const ask = scope && within[scope.type];
  try {
    const {data} = await (ask ? ask([scope.id], {keyword}) : Actions.onGlobalSearch({keyword}));
    return data;
  } catch {
    return undefined;
  }
}
