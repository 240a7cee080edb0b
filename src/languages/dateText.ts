import dayjs from 'dayjs';
import {currentLanguage} from './strings';

/** Day and time in the customer's language, on their clock. In Latin digits, like every other number of the app. */
export function dateText(time: string): string {
  const date = dayjs(time);
  if (!date.isValid()) return time;
  return date.toDate().toLocaleString(`${currentLanguage()}-u-nu-latn`, {
    year: 'numeric',
    month: 'short',
    day: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
  });
}
