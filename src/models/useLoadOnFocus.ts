import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {selectCurrency, selectLanguage} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import type {usePages} from './usePages';

/**
 * When a paged list asks: at once; anew when its question has changed, also while another screen lies above it;
 * and on coming back for the pages that are there, behind the rows. Language and currency belong to every question.
 */
export function useLoadOnFocus(pages: Pick<ReturnType<typeof usePages>, 'reset' | 'update'>, question = '') {
  const isFocused = useIsFocused();
  const language = useAppSelector(selectLanguage)?.id;
  const currency = useAppSelector(selectCurrency)?.id;
  const isFresh = useRef(false);

  const ask = useEffectEvent(() => {
    isFresh.current = true;
    void pages.reset();
  });
  const comeOrGo = useEffectEvent(() => {
    if (isFocused && !isFresh.current) void pages.update();
    isFresh.current = false;
  });
  useEffect(() => ask(), [question, language, currency]);
  useEffect(() => comeOrGo(), [isFocused]);
}
