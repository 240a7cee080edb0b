/*
 * Maps a preview's name to a function that returns its screen.
 */
import {PlaceholdersPreview} from './PlaceholdersPreview';

export const cataloguePreviews = {
  ProductListPlaceholder: () => PlaceholdersPreview,
};
