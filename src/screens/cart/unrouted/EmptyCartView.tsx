/*
 * Fills in the empty cart's text and image where the caller gives none; an empty string counts as
 * given.
 */
import type {ComponentProps} from 'react';
import {NoDataView} from '@/components/lists/NoDataView';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';

export const EmptyCartView = ({text, image, ...rest}: ComponentProps<typeof NoDataView>) => (
  <NoDataView {...rest} text={text ?? Strings.NOPRODUCTCART} image={image ?? ImageMap.emptyCart2} />
);
