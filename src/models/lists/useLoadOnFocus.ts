import {useEffect, useEffectEvent, useRef} from 'react';
import {selectCurrency, selectLanguage} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import type {usePages} from './usePages';

/**
 * When a paged list asks: at once; anew when its question has changed, also while another screen lies above it;
 * and on coming back for the pages that are there, behind the rows. Language and currency belong to every question.
 */
export function useLoadOnFocus(pages: Pick<ReturnType<typeof usePages>, 'reset' | 'update'>, question = '') {
  const language = useAppSelector(selectLanguage)?.id;
  const currency = useAppSelector(selectCurrency)?.id;
  const isFresh = useRef(false);

  const ask = useEffectEvent(() => {
    isFresh.current = true;
    void pages.reset();
  });
  useEffect(() => ask(), [question, language, currency]);
  useOnFocus(() => {
    if (!isFresh.current) void pages.update();
    isFresh.current = false;
    return () => void (isFresh.current = false);
  });
}
