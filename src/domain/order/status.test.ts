import {Strings} from '@/languages/strings';
import {orderState} from './status';

afterEach(() => Strings.setLanguage('en'));

test.each([
  ['delivered', {id: 6, title: 'Done'}],
  ['delivered', {title: 'Delivered'}],
  ['delivered', {id: 12, title: 'Livrée'}],
  ['rejected', {id: 3}],
  ['rejected', {title: 'Rejected'}],
  ['rejected', {title: 'Rejetée'}],
  ['placed', {id: 1}],
  ['placed', {title: 'Placed'}],
  ['under way', {id: 4, title: 'Processing'}],
  ['under way', null],
])('%s: %p, read in French', (state, step) => {
  Strings.setLanguage('fr');
  expect(orderState(step)).toBe(state);
});
