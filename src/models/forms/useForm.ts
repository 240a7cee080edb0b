import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {firstFault, type FormFields} from '@/domain/form/validate';
import {showError} from '@/utils/feedback/messages';

/** The texts of a form. What is wrong stands at its field until that field is changed; nothing typed is ever lost. */
export function useForm<Name extends string>(start: Readonly<Record<Name, string>>) {
  const [texts, setTexts] = useState(start);
  const [fault, setFault] = useState<{field: string; message: string}>();
  const entries = useRef<{[name: string]: TextInput | null}>({});

  function change(name: Name, text: string) {
    setTexts(now => ({...now, [name]: text}));
    setFault(now => (now?.field === name ? undefined : now));
  }

  return {
    texts,
    change,
    /** Other texts in place of all that stand there. */
    fill(next: Readonly<Record<Name, string>>) {
      setTexts(next);
      setFault(undefined);
    },
    /** What is wrong with this field, if anything. */
    fault: (name: Name) => (fault?.field === name ? fault.message : undefined),

    /** The properties of a text entry. The keyboard's own key leads on to the field named as the next one. */
    field: (name: Name, next?: Name) => ({
      value: texts[name],
      onChangeText: (text: string) => change(name, text),
      error: fault?.field === name ? fault.message : undefined,
      ...entry(name, next),
    }),
    entry,

    /** False when something is wrong: the person has been told and stands at the field. */
    accepts(fields: FormFields): boolean {
      const found = firstFault(fields);
      setFault(found);
      if (!found) return true;
      showError(found.message);
      entries.current[found.field]?.focus();
      return false;
    },
  };

  function entry(name: Name, next?: Name) {
    return {
      ref: (input: TextInput | null) => void (entries.current[name] = input),
      ...(next && {
        returnKeyType: 'next' as const,
        submitBehavior: 'submit' as const,
        onSubmitEditing: () => entries.current[next]?.focus(),
      }),
    };
  }
}
