import {useEffect, useEffectEvent, useState} from 'react';
import {Actions} from '@/actions/actions';
import type {CelebrityProfile} from '@/domain/catalogue/product';
import {usePages} from '@/models/lists/usePages';
import {openRoute} from '@/routing/navigate';

/** Except for the first, these labels are also the request's path segment. */
const LETTER_GROUPS = ['All', 'ABCD', 'EFGH', 'IJKL', 'MNOP', 'QRST', 'UVWX', 'YZ'];

/** The tenant's celebrities, one letter group at a time. */
export function useCelebrities() {
  const [selectedTab, selectTab] = useState('All');
  const pages = usePages<CelebrityProfile>(async page => (page === 1 ? loadGroup(selectedTab) : []));
  const reset = useEffectEvent(() => void pages.reset());
  useEffect(() => reset(), [selectedTab]);
  return {
    pages,
    tabs: LETTER_GROUPS.map(title => ({title, isActive: title === selectedTab})),
    selectTab,
    openCelebrity: (celebrity: CelebrityProfile) => openRoute('celebrityDetail', {data: celebrity}),
  };
}

const loadGroup = async (group: string) =>
  (await Actions._getAllCelebrityData([group === 'All' ? 'all' : group])).data ?? [];
