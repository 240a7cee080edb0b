import {useDeferredValue, useState} from 'react';
import type {Product} from '@/domain/catalogue/product';
import {buildProductTags, flatRows, menuRows, type Section} from '@/domain/menu/menuRows';
import {playHapticEffect} from '@/platform/haptics';

export type MenuFilterModel = ReturnType<typeof useMenuFilter>;

/** Derives the rows to show from the whole menu, the search text and the tags. A flat list has no filter. */
export function useMenuFilter(sections: readonly Section[] | undefined, products: readonly Product[]) {
  const [searchInput, setSearchInput] = useState('');
  const [chosenIds, setTagIds] = useState<readonly number[]>([]);
  const query = useDeferredValue(searchInput); // typing must not wait for the rows
  // From here on without hooks, or React Compiler would not memoise the tags and rows.
  const tags = buildProductTags(sections ?? []);
  // A reload can drop a chosen tag, and with it the switch that would turn it off.
  const tagIds = chosenIds.filter(id => tags.some(tag => tag.id === id));
  const rows = sections ? menuRows(sections, {query, tagIds}) : flatRows(products);
  return {
    rows,
    headings: rows.filter(row => row.type === 'heading'),
    searchInput,
    searchWithinMenu: setSearchInput,
    tags,
    tagIds,
    toggleTag(id: number) {
      playHapticEffect('impactLight');
      setTagIds(tagIds.includes(id) ? tagIds.filter(other => other !== id) : [...tagIds, id]);
    },
  };
}
