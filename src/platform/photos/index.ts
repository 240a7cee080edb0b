/*
 * Leaves picking and resizing to `pictures`, and passes on only the Base64.
 */
import {pictures} from '@/platform/pictures';
import type {Photos} from './types';

export const photos: Photos = {
  portrait: async from => (await pictures[from]({round: true}))?.data,
};
