import {useState} from 'react';
import type {LanguageOption} from '@/domain/tenant/settings';
import {switchLanguage} from '@/models/account/switchLanguage';
import {savePrinterForRestart} from '@/printing/printerHandover';
import {selectLanguage, selectLanguages} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

/** State of the language sheet. Selecting a language has no effect until `confirm`, which restarts the app. */
export function useLanguagePicker() {
  const languages = useAppSelector(selectLanguages);
  const current = useAppSelector(selectLanguage);
  const [selectedId, setSelectedId] = useState<LanguageOption['id']>();
  const [isOpen, setOpen] = useState(false);
  const findLanguage = (id: LanguageOption['id'] | undefined) =>
    languages.find(language => String(language.id) === String(id));
  // The tenant may withdraw the selected language while this screen is open.
  const selected = findLanguage(selectedId) ?? findLanguage(current?.id);
  return {
    languages,
    selected,
    /** The two-letter code shown on the header chip. */
    code: selected?.sort_code ?? '',
    isOpen,
    open: () => setOpen(true),
    close: () => setOpen(false),
    select: ({id}: LanguageOption) => setSelectedId(id),
    confirm() {
      setOpen(false);
      if (selected) void switchLanguage(selected, savePrinterForRestart);
    },
  };
}
