import {booking} from './extra/booking';
import {content} from './extra/content';
import {common} from './extra/common';
import {places} from './extra/places';
import {errors} from './extra/errors';
import {payment} from './extra/payment';
import {vendor} from './extra/vendor';
import {menu} from './extra/menu';
import type {LanguageCode} from './table';

/** Strings beyond the per-language tables: one file per area, with all translations under one key. */
export const extra = {
  ...booking,
  ...common,
  ...content,
  ...menu,
  ...places,
  ...errors,
  ...payment,
  ...vendor,
};

export type ExtraKey = keyof typeof extra;

export const extraStrings = (language: LanguageCode) =>
  Object.fromEntries(Object.entries(extra).map(([key, texts]) => [key, texts[language]])) as Record<
    ExtraKey,
    string
  >;
