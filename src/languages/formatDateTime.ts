import dayjs from 'dayjs';
import {toLatinDigits} from '@/utils/text';
import {currentLanguage} from './strings';

/** Formats a date and time in the user's language and time zone, with Latin digits like all numbers in the app. */
export function formatDateTime(time: string, month: 'short' | 'long' = 'short'): string {
  const date = dayjs(time);
  if (!date.isValid()) return time;
  const text = date.toDate().toLocaleString(`${currentLanguage()}-u-nu-latn`, {
    year: 'numeric',
    month,
    day: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
  });
  return toLatinDigits(text); // Hermes on iOS ignores the locale's numbering system
}
