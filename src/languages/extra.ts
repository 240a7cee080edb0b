import {booking} from './extra/booking';
import {common} from './extra/common';
import {content} from './extra/content';
import {errors} from './extra/errors';
import {menu} from './extra/menu';
import {payment} from './extra/payment';
import {places} from './extra/places';
import {vendor} from './extra/vendor';
import type {LanguageCode} from './table';

/** Strings beyond the per-language tables: one file per area, with all translations under one key. */
export const extra = {
  ...booking,
  ...common,
  ...content,
  ...errors,
  ...menu,
  ...payment,
  ...places,
  ...vendor,
};

export type ExtraKey = keyof typeof extra;

export const extraStrings = (language: LanguageCode) =>
  Object.fromEntries(Object.entries(extra).map(([key, texts]) => [key, texts[language]])) as Record<
    ExtraKey,
    string
  >;
