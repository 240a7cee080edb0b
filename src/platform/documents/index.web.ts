/*
 * Offers a PDF chooser; cancelling yields no first file, hence undefined.
 */
import {chooseFile} from '../chooseFile.web';
import type {Documents} from './types';

export const documents: Documents = {
  async pickPdf() {
    const file = await chooseFile('application/pdf');
    return file && {file, filename: file.name};
  },
};
