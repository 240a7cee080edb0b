import {useEffect, useEffectEvent, useRef} from 'react';
import {selectCurrency, selectLanguage} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import type {usePages} from './usePages';

/**
 * Loads a paginated list on mount, resets it when `queryKey`, the language or the currency changes (even while the
 * screen is unfocused), and revalidates it in the background when the screen regains focus. `onReturn` replaces that.
 */
export function useLoadOnFocus(
  pages: Pick<ReturnType<typeof usePages>, 'reset' | 'revalidate'>,
  queryKey = '',
  onReturn?: () => void,
) {
  const language = useAppSelector(selectLanguage)?.id;
  const currency = useAppSelector(selectCurrency)?.id;
  const wasJustReset = useRef(false);

  const reset = useEffectEvent(() => {
    wasJustReset.current = true;
    void pages.reset();
  });
  useEffect(() => reset(), [queryKey, language, currency]);
  useOnFocus(() => {
    if (!wasJustReset.current) (onReturn ?? pages.revalidate)();
    wasJustReset.current = false;
    return () => void (wasJustReset.current = false);
  });
}
