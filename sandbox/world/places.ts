/*
 * Turns text, ids and points into places on the sandbox's map. Each result is built from a street
 * and a house number, and its id can be passed to `placeById` later, so nothing has to be
 * remembered between requests. Sights are houses under another name, and their ids end in "~"
 * without a number.
 */
import {besideUs, distance, nearestPlace, placeAt, STREETS, type Place, type Point} from './city';
import {plain} from './text';

/** Something that people look for on the map. */
export type Found = Place & {id: string; name: string};

const LANDMARKS: readonly [name: string, street: string, house: number][] = [
  ['Limmatstadt Main Station', 'Bahnhofstrasse', 160],
  ['Town Hall', 'Rathausgasse', 150],
  ['Opera House', 'Theaterstrasse', 131],
  ['University', 'Universitätsstrasse', 181],
  ['Botanical Garden', 'Brunnengasse', 190],
  ['Boat Pier', 'Seestrasse', 231],
  ['Harbour Market', 'Hafenstrasse', 122],
  ['Hillside Hospital', 'Gartenstrasse', 214],
  ['Old Mill', 'Mühlequai', 118],
];

const house = (street: string, number: number): Found => ({
  ...placeAt(street, number),
  id: `${street}~${number}`,
  name: `${street} ${number}`,
});
/**
 * The spread comes first so that the sight's own id and name replace those of the house.
 */
const landmark = ([name, street, number]: (typeof LANDMARKS)[number]): Found => ({
  ...house(street, number),
  id: `${name}~`,
  name,
});

/** "linden 12" finds the house, "linden" a few houses along the street, "opera" the opera. */
export function searchPlaces(text: string): Found[] {
  // Only the text before the first comma counts. "Linden 12" gives the words "linden" and the
  // number "12"; a number alone leaves the words empty and finds nothing.
  const [, words = '', number] = /^(.*?)\s*(\d+)?\s*$/.exec(plain(text.split(',')[0] ?? '').trim()) ?? [];
  if (!words) return [];
  const sights = LANDMARKS.filter(([name]) => plain(name).includes(words)).map(landmark);
  const streets = STREETS.filter(street => plain(street).includes(words));
  // House numbers are held between 1 and 320, so 500 becomes 320 and 0 becomes 1.
  const numbers = number ? [Math.min(320, Math.max(1, Number(number)))] : [152, 171, 190];
  // Sights stand first, so the limit of eight cuts off streets before them.
  return [...sights, ...streets.flatMap(street => numbers.map(each => house(street, each)))].slice(0, 8);
}

export function placeById(id: string): Found | undefined {
  const [name, number] = id.split('~');
  // Sights are tried first, by name alone. An id without a positive number must otherwise fail,
  // since `Number('')` is 0.
  const sight = LANDMARKS.find(each => each[0] === name);
  if (sight) return landmark(sight);
  return STREETS.includes(name ?? '') && Number(number) > 0 ? house(name!, Number(number)) : undefined;
}

export function placeNear(point: Point): Found {
  const {street, house: number} = nearestPlace(besideUs(point));
  // Going through `house` gives the point an id that `placeById` understands.
  return house(street, number);
}

/**
 * Nearest first. `map` makes a new array, so sorting leaves `LANDMARKS` in its order.
 */
export const landmarksNear = (point: Point): Found[] =>
  LANDMARKS.map(landmark).sort((a, b) => distance(a, point) - distance(b, point));
