import {foldText, toLatinDigits} from '@/utils/text';

const fold = (text: string) => toLatinDigits(foldText(text)).replaceAll('ß', 'ss');

/** The letter of "12a" is part of the number. */
const wordsOf = (text: string) => fold(text).match(/(?<![\p{L}\d])\p{L}+/gu) ?? [];

const numbersOf = (text: string): readonly string[] => fold(text).match(/\d+/g) ?? [];

/** "Av." and "Lindenstr." cut the end off a word, but "Park" is not short for "Parkside". "Rd" only keeps consonants. */
const abbreviates = (short: string, long: string) =>
  short === long ||
  (/^.{1,3}$|str$/.test(short) && long.startsWith(short)) ||
  (/^[b-df-hj-np-tv-z]+$/.test(short) && new RegExp(`^${[...short].join('.*')}`).test(long));

/** Returns true if `text` contains the words of `name` in a row, possibly abbreviated. */
export function mentions(text: string, name: string): boolean {
  const names = wordsOf(name);
  const words = wordsOf(text);
  const isAt = (start: number) =>
    names.every((word, i) => {
      const found = words[start + i];
      return found !== undefined && (abbreviates(found, word) || abbreviates(word, found));
    });
  return names.length > 0 && words.some((_, start) => isAt(start));
}

/** Splits an address at its commas, except at one before or after a lone house number, as in "Calle Mayor, 12". */
function partsOf(address: string): string[] {
  const parts: string[] = [];
  for (const part of address.split(/[,،;\n]| - /)) {
    const previous = parts.at(-1);
    if (previous === undefined || (wordsOf(previous).length && wordsOf(part).length)) parts.push(part);
    else parts[parts.length - 1] = `${previous} ${part}`;
  }
  return parts;
}

/** True if a number was replaced by another one, not only added or removed. */
function isRenumbered(before: string, after: string): boolean {
  const [old, current] = [numbersOf(before), numbersOf(after)];
  return old.some(number => !current.includes(number)) && current.some(number => !old.includes(number));
}

/** True if `text` starts with `start`. "Street 12" doesn't continue "Street 1", because that would split a number. */
const continues = (text: string, start: string) =>
  text.startsWith(start) && !/\d\d/.test(text.slice(start.length - 1, start.length + 1));

/** "Bahnhofstrasse" doesn't add to "Bahnhof": it is another name. */
const addsTo = (text: string, label: string) =>
  continues(text, label) && !/\p{L}\p{L}/u.test(text.slice(label.length - 1, label.length + 1));

/**
 * Returns true if edited text still names the place that was shown as `label`. It does after shortening it, adding to it
 * ("Flat 3, …") or abbreviating it, but not with another street or house number: the driver would be sent to a place
 * that the input no longer names. Without the place's street, as for a city, only text after the label counts as a note.
 */
export function isSamePlace(text: string, label: string, street: string | null = ''): boolean {
  if (addsTo(text, label) || continues(label, text)) return true;
  if (!street) return false;
  const parts = partsOf(label);
  const streetPart = parts.find(part => mentions(part, street));
  const main = streetPart ?? parts[0] ?? ''; // a label without the street begins with a name: "Opera House"
  const name = streetPart ? street : main;
  return partsOf(text).some(part => mentions(part, name) && !isRenumbered(main, part));
}
