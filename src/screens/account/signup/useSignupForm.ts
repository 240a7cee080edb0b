/*
 * Keeps the state of a sign-up form and posts it. Text, flags and lists are strings in `useForm`,
 * while the phone's country, the pictures and the document uploads each have their own state.
 * `send` brings them together through `valueOf`, in the order of the field table, followed by the
 * documents.
 */
import {useState} from 'react';
import {toFormData, type Part} from '@/api/multipart';
import type {CmsPageDetail, RegistrationDocument} from '@/domain/content/records';
import {useForm} from '@/models/forms/useForm';
import {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import type {PickedDocument} from '@/platform/documents/types';
import type {PickedImage} from '@/platform/imagePicker/types';
import {goBack} from '@/routing/navigate';
import {showSuccess} from '@/utils/feedback/messages';
import {splitList, type SignupField} from './fields';

/** `run` shows the page's loader, and ignores a task while another one is running. */
export type SignupProps = {page: CmsPageDetail; run: (task: () => Promise<void>) => void};

export type DocumentUpload = string | PickedImage | PickedDocument;

/** Holds what was entered for `fields` and for the page's documents, and sends it as one multipart body. */
export function useSignupForm<Name extends string>(
  fields: Record<Name, SignupField>,
  documents: readonly RegistrationDocument[],
) {
  // String keys keep the order in which they were written, so the table's order becomes the order
  // of the parts.
  const names = Object.keys(fields) as Name[];
  const form = useForm(
    Object.fromEntries(names.map(name => [name, fields[name].kind === 'flag' ? '0' : ''])) as Record<
      Name,
      string
    >,
  );
  const country = usePhoneCountry();
  const [pictures, setPictures] = useState<Partial<Record<Name, PickedImage>>>({});
  /** By the document's position. */
  const [uploads, setUploads] = useState<Record<number, DocumentUpload | undefined>>({});

  // Finds the value where its kind is stored. A picture that was not chosen gives undefined, an
  // empty list gives no values, and 'a,b' gives 'a' and 'b'.
  function valueOf(name: Name): Part[1] {
    const {kind}: SignupField = fields[name];
    if (kind === 'callingCode' || kind === 'cca2') return country[kind];
    if (kind === 'picture') return pictures[name];
    return kind === 'list' ? splitList(form.values[name]) : form.values[name];
  }

  return {
    ...form,
    fields,
    country,
    pictures,
    // Merges into the current state, so two pictures set in quick succession both stay.
    setPicture: (name: Name, image: PickedImage) => setPictures(current => ({...current, [name]: image})),
    documents,
    uploads,
    setUpload: (position: number, upload: DocumentUpload) =>
      setUploads(current => ({...current, [position]: upload})),
    async send(register: (body: FormData) => Promise<{message?: string}>) {
      // If this rejects, the lines below are skipped and the error goes to whoever runs the task.
      // The screen then stays open with its entries.
      const {message} = await register(
        toFormData([
          ...names.map((name): Part => [fields[name].part, valueOf(name)]),
          ...documents.map(({id, name, primary}, i): Part => [
            primary?.slug || name || String(id),
            uploads[i],
          ]),
        ]),
      );
      showSuccess(message);
      goBack();
    },
  };
}

export type SignupForm<Name extends string> = ReturnType<typeof useSignupForm<Name>>;
