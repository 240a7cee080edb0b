import {useState} from 'react';
import {Actions} from '@/actions/actions';
import type {SearchResult} from '@/domain/catalogue/product';
import type {SearchParams} from '@/domain/catalogue/routeData';
import {createLatest} from '@/utils/latest';

/** Every letter asks at once; only the answer to the text that stands there counts. */
export function useSearch(scope: SearchParams | undefined) {
  const [text, setText] = useState('');
  const [hits, setHits] = useState<readonly SearchResult[]>([]);
  const [latest] = useState(createLatest);

  async function search(keyword: string) {
    const isLatest = latest.take();
    setText(keyword);
    const found = keyword ? await find(keyword, scope) : [];
    if (isLatest()) setHits(found);
  }
  return {text, search, hits};
}

const within = {
  Category: Actions.onSearchByCategory,
  Vendor: Actions.onSearchByVendor,
  Brand: Actions.onSearchByBrand,
};

/** A search that failed has found nothing: the next letter asks again. */
async function find(keyword: string, scope: SearchParams | undefined): Promise<readonly SearchResult[]> {
  const ask = scope && within[scope.type];
  try {
    const {data} = await (ask ? ask([scope.id], {keyword}) : Actions.onGlobalSearch({keyword}));
    return data;
  } catch {
    return [];
  }
}
