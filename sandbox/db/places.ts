/*
 * Finds places in the city by text, by id or by position. Text goes through searchPlaces, which
 * tries the parts of an address one by one, and the ids of its results can be given to placeById,
 * which rebuilds the place from the id alone. Nothing is stored, so the id format is the contract
 * between the two.
 */
import {
  nearCityOrCentre,
  distance,
  inOberwald,
  nearestPlace,
  placeAt,
  STREETS,
  type Place,
  type Point,
} from './city';
import {normalizeText} from './text';

export type NamedPlace = Place & {id: string; name: string};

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

const house = (street: string, number: number): NamedPlace => ({
  ...placeAt(street, number),
  id: `${street}~${number}`,
  name: `${street} ${number}`,
});
/**
 * The trailing "~" keeps the slot for the house number, though empty. In "Opera House~~Oberwald"
 * the town is therefore still the third part.
 */
const landmark = ([name, street, number]: (typeof LANDMARKS)[number]): NamedPlace => ({
  ...house(street, number),
  id: `${name}~`,
  name,
});

/**
 * Finds the first part of an address that names a place. "Flat 3, Linden 12, Oberwald" and "12, Linden, Oberwald" are the
 * same house in Oberwald.
 */
export function searchPlaces(text: string): NamedPlace[] {
  // Moves a leading house number behind the street: "12, linden, oberwald" becomes "linden 12,
  // oberwald". "3, linden 12" stays as it is, because its second part contains a digit.
  const parts = normalizeText(text)
    .replace(/^(\d+), ([^\d,]+)(?=,|$)/, '$2 $1')
    .split(',');
  const places = parts.map(findByName).find(({length}) => length) ?? [];
  if (!parts.some(part => part.includes('oberwald'))) return places;
  return places.map(place => inOberwald({...place, id: `${place.id}~Oberwald`}));
}

/** "linden 12" matches one house, "linden" a few houses on that street, and "opera" a landmark. */
function findByName(text: string): NamedPlace[] {
  const [, term = '', number] = /^(.*?)\s*(\d+)?\s*$/.exec(text.trim()) ?? [];
  // Text with nothing but a number has an empty term, which would otherwise match all landmarks
  // and streets.
  if (!term) return [];
  const landmarks = LANDMARKS.filter(([name]) => normalizeText(name).includes(term)).map(landmark);
  const streets = STREETS.filter(street => normalizeText(street).includes(term));
  // Keeps the number between 1 and 320, so "linden 999" gives house 320. Without a number, three
  // sample houses stand for the street.
  const numbers = number ? [Math.min(320, Math.max(1, Number(number)))] : [152, 171, 190];
  return [...landmarks, ...streets.flatMap(street => numbers.map(each => house(street, each)))].slice(0, 8);
}

export function placeById(id: string): NamedPlace | undefined {
  const [name = '', number, town] = id.split('~');
  const match = LANDMARKS.find(each => each[0] === name);
  // A missing number becomes NaN and an empty one 0. Both fail the comparison, so a street needs a
  // positive number.
  if (!match && !(STREETS.includes(name) && Number(number) > 0)) return undefined;
  const place = match ? landmark(match) : house(name, Number(number));
  return town ? inOberwald({...place, id}) : place;
}

export function placeNear(point: Point): NamedPlace {
  const {street, house: number} = nearestPlace(nearCityOrCentre(point));
  return house(street, number);
}

export const landmarksNear = (point: Point): NamedPlace[] =>
  LANDMARKS.map(landmark).sort((a, b) => distance(a, point) - distance(b, point));
