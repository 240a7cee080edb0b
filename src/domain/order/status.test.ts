import {Strings} from '@/languages/strings';
import {orderState} from './status';

afterEach(() => Strings.setLanguage('en'));

describe.each([
  ['en', 'Delivered', 'Rejected'],
  ['fr', 'Livrée', 'Rejetée'],
  ['ar', 'تم التسليم', 'مرفوض'],
])('language %s', (language, delivered, rejected) => {
  test.each([
    ['delivered', {id: 6, title: 'Done'}],
    ['delivered', {title: 'Delivered'}],
    ['delivered', {id: 12, title: delivered}],
    ['rejected', {id: 3}],
    ['rejected', {title: 'Rejected'}],
    ['rejected', {title: rejected}],
    ['placed', {id: '1'}],
    ['placed', {title: 'Placed'}],
    ['inProgress', {id: 4, title: 'Processing'}],
    ['inProgress', null],
  ])('%s: %p', (state, step) => {
    Strings.setLanguage(language);
    expect(orderState(step)).toBe(state);
  });
});
