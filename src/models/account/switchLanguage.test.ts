/*
 * Runs `switchLanguage` in a launched app with a fake platform, and checks the stored language,
 * the writing direction and the number of restarts. The callback passed as `beforeRestart` records
 * what it sees, which proves the order of the steps.
 */
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {selectLanguage, selectLanguages} from '@/store/selectors';
import {getItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {fakeApp} from '@test/platform/app';
import {startSandbox} from '@test/sandbox';
import {switchLanguage} from './switchLanguage';

beforeEach(async () => {
  startSandbox();
  await Actions.initApp();
  fakeApp.restarts = 0;
});
// `Strings` and the fake's direction outlive a test; the first test, for example, ends in German.
afterEach(() => {
  Strings.setLanguage('en');
  fakeApp.rightToLeft = false;
});

const state = () => AppStore.getState();
const currentCode = () => selectLanguage(state())?.sort_code;
const findLanguage = (code: string) => selectLanguages(state()).find(({sort_code}) => sort_code === code)!;

test('stores the language, then runs beforeRestart, and only then restarts the app', async () => {
  const steps: unknown[] = [];
  const beforeRestart = async () => void steps.push(getItem('language'), fakeApp.restarts);
  await switchLanguage(findLanguage('ar'), beforeRestart);
  // The callback saw 'ar' stored and 0 restarts; afterwards there is 1 restart and the direction
  // is right to left.
  expect([...steps, fakeApp.restarts, fakeApp.rightToLeft]).toEqual(['ar', 0, 1, true]);
  expect(getItem('setPrimaryLanguage')).toMatchObject({primary_language: {sort_code: 'ar'}});

  await switchLanguage(findLanguage('de'));
  expect([fakeApp.restarts, fakeApp.rightToLeft, currentCode()]).toEqual([2, false, 'de']);
});

test('ignores the current language, another with the same code, and one without a code', async () => {
  const english = findLanguage('en');
  // The first shares the active code 'en' and returns early; the second has no code and stops at
  // the error message, before anything is stored.
  const variants = [
    {...english, id: 98},
    {...english, id: 99, sort_code: ''},
  ];
  Actions.setLanguage({all_languages: [english, ...variants]});
  const before = {...state().initBoot.languages};
  const stored = getItem('setPrimaryLanguage');
  for (const language of [english, ...variants]) await switchLanguage(language);
  expect(state().initBoot.languages).toEqual(before);
  expect(getItem('setPrimaryLanguage')).toEqual(stored);
  expect(fakeApp.restarts).toBe(0);
});
