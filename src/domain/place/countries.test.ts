import {countriesIn, searchCountries} from './countries';

const found = (wanted: string, language: 'en' | 'ar' | 'de' = 'en') =>
  searchCountries(countriesIn(language), wanted).map(({cca2}) => cca2);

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
] as const)('%s in %s finds %s first', (wanted, language, country) => {
  expect(found(wanted, language)[0]).toBe(country);
});

test('a calling code that begins others shows them all; nonsense shows none', () => {
  expect(found('1')).toEqual(expect.arrayContaining(['US', 'CA', 'JM']));
  expect(found('xyzzy')).toEqual([]);
});
