import {useState} from 'react';
import type {LanguageOption} from '@/domain/tenant/settings';
import {switchLanguage} from '@/models/account/switchLanguage';
import {selectLanguage, selectLanguages} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

/** Choosing a language: marking one changes nothing yet, confirming it starts the app anew. */
export function useLanguagePicker() {
  const all = useAppSelector(selectLanguages);
  const current = useAppSelector(selectLanguage);
  const [markedId, mark] = useState(current?.id);
  const [isOpen, setOpen] = useState(false);
  const marked = all.find(({id}) => id === markedId);
  return {
    all,
    marked,
    /** Two letters, as a chip shows them. */
    code: (marked ?? current)?.sort_code ?? '',
    isOpen,
    open: () => setOpen(true),
    close: () => setOpen(false),
    mark: ({id}: LanguageOption) => mark(id),
    confirm() {
      setOpen(false);
      if (marked) void switchLanguage(marked);
    },
  };
}
