import {getDocumentAsync} from 'expo-document-picker';
import {File} from 'expo-file-system';
import type {Documents} from './types';

const PDF = 'application/pdf';

export const documents: Documents = {
  async pickPdf() {
    const picked = (await getDocumentAsync({type: PDF})).assets?.[0];
    if (!picked) return undefined;
    // Native `fetch` takes a part's file name from the file, and the cached copy has a random one.
    const file = {name: picked.name, type: PDF, bytes: () => new File(picked.uri).bytes()};
    return {file: file as unknown as Blob, filename: picked.name};
  },
};
