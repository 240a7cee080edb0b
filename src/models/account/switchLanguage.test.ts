import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {selectLanguage, selectLanguages} from '@/store/selectors';
import {getItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {phone} from '../../../tools/jest/platform/app';
import {startSandbox} from '../../../tools/jest/sandbox';
import {switchLanguage} from './switchLanguage';

beforeEach(async () => {
  startSandbox();
  await Actions.initApp();
  phone.restarts = 0;
});
afterEach(() => {
  Strings.setLanguage('en');
  phone.rightToLeft = false;
});

const state = () => AppStore.getState();
const inUse = () => selectLanguage(state())?.sort_code;
const offered = (code: string) => selectLanguages(state()).find(({sort_code}) => sort_code === code)!;

test('a language is stored, then lets go of what a restart would tear off, and only then starts the app anew', async () => {
  const steps: unknown[] = [];
  const letGo = async () => void steps.push(getItem('language'), phone.restarts);
  await switchLanguage(offered('ar'), letGo);
  expect([...steps, phone.restarts, phone.rightToLeft]).toEqual(['ar', 0, 1, true]);
  expect(getItem('setPrimaryLanguage')).toMatchObject({primary_language: {sort_code: 'ar'}});

  await switchLanguage(offered('de'));
  expect([phone.restarts, phone.rightToLeft, inUse()]).toEqual([2, false, 'de']);
});

test('the language in use, another of the same code and one without a code change nothing', async () => {
  const english = offered('en');
  const odd = [
    {...english, id: 98},
    {...english, id: 99, sort_code: ''},
  ];
  Actions.setLanguage({all_languages: [english, ...odd]});
  const before = {...state().initBoot.languages};
  const stored = getItem('setPrimaryLanguage');
  for (const language of [english, ...odd]) await switchLanguage(language);
  expect(state().initBoot.languages).toEqual(before);
  expect(getItem('setPrimaryLanguage')).toEqual(stored);
  expect(phone.restarts).toBe(0);
});
