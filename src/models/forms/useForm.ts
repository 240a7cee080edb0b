import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {findFirstError, type FormFields} from '@/domain/form/validate';
import {showError} from '@/utils/feedback/messages';

/** Holds a form's values and its validation error. The error shows at its field until that field is edited. */
export function useForm<Name extends string>(initialValues: Readonly<Record<Name, string>>) {
  const [values, setValues] = useState(initialValues);
  const [error, setError] = useState<{field: string; message: string}>();
  const inputs = useRef<{[name: string]: TextInput | null}>({});

  function setValue(name: Name, value: string) {
    setValues(current => ({...current, [name]: value}));
    setError(current => (current?.field === name ? undefined : current));
  }

  return {
    values,
    setValue,

    /** Replaces all values and clears the error. */
    reset(newValues: Readonly<Record<Name, string>>) {
      setValues(newValues);
      setError(undefined);
    },

    /** Returns the props for a field's input. With `next`, the keyboard's return key focuses that field. */
    field: (name: Name, next?: Name) => ({
      value: values[name],
      onChangeText: (text: string) => setValue(name, text),
      error: error?.field === name ? error.message : undefined,
      ref: (input: TextInput | null) => void (inputs.current[name] = input),
      ...(next && {
        returnKeyType: 'next' as const,
        submitBehavior: 'submit' as const,
        onSubmitEditing: () => inputs.current[next]?.focus(),
      }),
    }),

    /** Returns true if `fields` are valid. Otherwise shows the first error and focuses its field. */
    validate(fields: FormFields): boolean {
      const firstError = findFirstError(fields);
      setError(firstError);
      if (!firstError) return true;
      showError(firstError.message);
      inputs.current[firstError.field]?.focus();
      return false;
    },
  };
}

export type Form<Name extends string> = ReturnType<typeof useForm<Name>>;
