import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Actions} from '@/actions/actions';
import type {SearchResult} from '@/domain/catalogue/product';
import type {SearchParams} from '@/domain/catalogue/routeData';
import {usePages} from '@/models/lists/usePages';
import {getCurrentLocationFromApi} from '@/models/places/currentLocation';
import type {Point} from '@/platform/position/types';
import {openTarget} from '@/routing/navigate';
import {searchTarget} from '@/routing/searchTarget';
import {selectServiceMode} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {fetchSearchResults} from './fetchSearchResults';

const DEBOUNCE_MS = 600;
const PAGE_SIZE = 10;

/** The position is part of the query, so that all its pages are sorted alike. */
type Query = {keyword: string; position: Point | undefined};

/** Searches near the device once the user pauses typing, a page at a time. */
export function usePagedSearch(scope: SearchParams | undefined) {
  const [text, setText] = useState('');
  const [query, setQuery] = useState<Query>();
  const position = useRef<Point>(undefined);
  // The list shows a failure with a retry button. A flash message would cover the search field.
  const pages = usePages(page => fetchPage(query, scope, page), {onError: () => undefined});

  useEffect(() => {
    if (!text.trim()) return;
    const timer = setTimeout(() => setQuery({keyword: text, position: position.current}), DEBOUNCE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  const restart = useEffectEvent(pages.reset);
  useEffect(() => {
    void restart();
    // For the next query: a search never waits for the position.
    getCurrentLocationFromApi().then(
      point => void (position.current = point),
      () => undefined,
    );
  }, [query]);

  return {
    text,
    changeText(next: string) {
      setText(next);
      if (!next.trim()) setQuery(undefined);
    },
    isBlank: !text.trim(),
    /** Until the first query is sent, its results count as loading. */
    pages: {...pages, loading: pages.loading || !query},
    open(result: SearchResult) {
      Actions.addSearchResults(result);
      openTarget(searchTarget(result));
    },
  };
}

async function fetchPage(query: Query | undefined, scope: SearchParams | undefined, page: number) {
  if (!query) return [];
  return fetchSearchResults(scope, {
    keyword: query.keyword,
    type: selectServiceMode(AppStore.getState()),
    limit: PAGE_SIZE,
    latitude: query.position?.latitude ?? null,
    longitude: query.position?.longitude ?? null,
    page,
  });
}
