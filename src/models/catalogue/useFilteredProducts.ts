import {useState} from 'react';
import type {FilterBody, FilterGroup} from '@/domain/catalogue/filter';
import type {Product} from '@/domain/catalogue/product';
import {createRequestTracker} from '@/utils/requestTracker';
import {useLoadOnFocus} from '@/models/lists/useLoadOnFocus';
import {usePages} from '@/models/lists/usePages';
import {useProductFilter} from './useProductFilter';
import {toggleWishlist} from './wishlist';

type Page = {rows: readonly Product[]};

/**
 * Products in pages, narrowed and sorted as the person likes, with hearts that can be tapped. What else an unfiltered
 * page tells of the list is its head; the groups to filter by are made of it.
 */
export function useFilteredProducts<Answer extends Page>(
  load: (filter: FilterBody | undefined, page: number) => Promise<Answer>,
  groupsOf: (head: Partial<Answer>) => readonly FilterGroup[],
) {
  const [head, setHead] = useState<Partial<Answer>>({});
  const filter = useProductFilter(groupsOf(head));
  const [latest] = useState(createRequestTracker);

  const pages = usePages<Product>(async page => {
    const isLatest = latest.start();
    const answer = await load(filter.body, page);
    if (!filter.body && isLatest()) setHead(answer);
    return answer.rows;
  });
  useLoadOnFocus(pages, JSON.stringify(filter.body));

  const {change} = pages; // by itself it is always the same, and so is `wish`: the other rows are not drawn again
  async function wish(product: Product) {
    const inwishlist = await toggleWishlist(product);
    if (inwishlist === undefined) return;
    change(rows => rows.map(row => (row.id === product.id ? {...row, inwishlist} : row)));
  }
  return {pages, head, filter, wish};
}
