import type {RefCallback} from 'react';
import type {View} from 'react-native';

/** Phones need nothing: a pan gesture cancels the press under it. */
export const ignoreClickAfterDrag: RefCallback<View> | undefined = undefined;
