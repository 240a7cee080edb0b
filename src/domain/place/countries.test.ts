/*
 * Checks country search by query, with names in three languages and calling codes, where the order
 * of the results counts.
 */
import {countriesIn, searchCountries} from './countries';

const search = (query: string, language: 'en' | 'ar' | 'de' = 'en') =>
  searchCountries(countriesIn(language), query).map(({cca2}) => cca2);

test.each([
  ['germ', 'en', 'DE'],
  ['österreich', 'de', 'AT'],
  ['osterreich', 'de', 'AT'],
  ['switzerland', 'ar', 'CH'],
  ['المانيا', 'ar', 'DE'],
  ['gb', 'en', 'GB'],
  ['+961', 'en', 'LB'],
  ['0041', 'en', 'CH'],
  ['٩٦١', 'ar', 'LB'],
] as const)('%s in %s finds %s first', (query, language, country) => {
  expect(search(query, language)[0]).toBe(country);
});

test('matches calling codes by prefix, and returns no country for an unknown name', () => {
  // Calling code 1 is shared, so these three must be among the results, in whatever order and with
  // others allowed.
  expect(search('1')).toEqual(expect.arrayContaining(['US', 'CA', 'JM']));
  expect(search('xyzzy')).toEqual([]);
});
