/*
 * Checks when edited address text still names the place it was chosen for. The first table lists
 * edits that keep the place, the second lists edits that point elsewhere. Rows give label, street
 * and edited text, whereas `isSamePlace` takes the text first.
 */
import {isSamePlace} from './label';

const linden = ['Lindenstrasse 187, 8001 Zürich, Switzerland', 'Lindenstrasse'] as const;
/**
 * The flat number comes before the street, so the street's part of the label has to be found
 * before house numbers are compared.
 */
const flat = ['Flat 3, Lindenstrasse 187, Zürich', 'Lindenstrasse'] as const;
const capitol = ['1200 S St NW, Washington, DC 20009', 'S St NW'] as const;
/**
 * The street isn't in the label, so the label's first part, the building's name, is what the text
 * must mention.
 */
const opera = ['Opera House', 'Theaterstrasse'] as const;

// House numbers are compared only within the part that names the street. That is why 8002 for 8001
// passes: "Lindenstrasse 187" is unchanged. In "187a" the letter belongs to the number, which
// still reads as 187.
test.each([
  ['a prefix', ...linden, 'Flat 3, Lindenstrasse 187, 8001 Zürich, Switzerland'],
  ['a prefix without a comma', ...linden, 'Flat 3 Lindenstrasse 187'],
  ['an insertion', ...linden, 'Lindenstrasse 187, 2nd floor, 8001 Zürich'],
  ['a note in place of the city', ...linden, 'Lindenstrasse 187 (gate 2)'],
  ['an abbreviation', ...linden, 'Lindenstr. 187'],
  ['an abbreviation without vowels', '5 Linden Road, London', 'Linden Road', 'Unit 9, 5 Linden Rd'],
  ['a written-out abbreviation', '5 Linden Rd, London', 'Linden Rd', 'Unit 9, 5 Linden Road'],
  ['other spelling', 'Lindenstraße 187, Köln', 'Lindenstraße', 'Hof, lindenstrasse 187, Koln'],
  ['an added house number', 'Lindenstrasse, 8001 Zürich', 'Lindenstrasse', 'Lindenstrasse 187, 8001 Zürich'],
  ['an added letter', ...linden, 'Lindenstrasse 187a'],
  ['a corrected postcode', ...linden, 'Lindenstrasse 187, 8002 Zürich'],
  ['another flat', ...flat, 'Flat 4, Lindenstrasse 187, Zürich'],
  ['no flat', ...flat, 'Lindenstrasse 187'],
  ['a note before an address saved with a building', linden[0], 'Mill House', 'Flat 3, Lindenstr. 187'],
  ['a note before a name', ...opera, 'Gate 2, Opera House'],
  ['a note after a city', 'Zürich', null, 'Zürich, main station'],
])('%s still names the place', (_, label, street, text) =>
  expect(isSamePlace(text, label, street)).toBe(true),
);

// "Lindenstrasse 18" is a prefix of the label, but cutting there would split 187, so it doesn't
// pass as a shortening and then fails as a changed number. "Park Hill Road" fails because the
// words of the street must follow one another without a gap.
test.each([
  ['another street', ...linden, 'Seeweg 187, 8001 Zürich, Switzerland'],
  ['another house number', ...linden, 'Lindenstrasse 189, 8001 Zürich, Switzerland'],
  ['a longer house number', ...linden, 'Lindenstrasse 1877, 8001 Zürich'],
  ['a shorter house number', ...linden, 'Lindenstrasse 18'],
  ['another street after the same flat', ...flat, 'Flat 3, Seeweg 9, Zürich'],
  ['another house number after the same flat', ...flat, 'Flat 3, Lindenstrasse 3, Zürich'],
  ['a house number after a comma', 'Calle Mayor, 12, 28013 Madrid', 'Calle Mayor', 'Calle Mayor, 14, Madrid'],
  ['a house number before a comma', '12, Rue Haute, Lyon', 'Rue Haute', '14, Rue Haute, Lyon'],
  ['another one-letter street', ...capitol, '1200 T St NW, Washington, DC 20009'],
  ['a street sharing its common words', 'Rue de la Gare 5', 'Rue de la Gare', 'Rue de la Paix 5'],
  ['a street with one more word', 'Park Road 5', 'Park Road', 'Park Hill Road 5'],
  ['a street with a longer word', 'Park Road 5', 'Park Road', 'Parkside Road 5'],
  ['a street named after the place', 'Bahnhof', 'Bahnhofplatz', 'Bahnhofstrasse 5'],
  ['another name', ...opera, 'Town Hall'],
  ['a street before the chosen city', 'Zürich', null, 'Seeweg 9, Zürich'],
])('%s names another place', (_, label, street, text) =>
  expect(isSamePlace(text, label, street)).toBe(false),
);
