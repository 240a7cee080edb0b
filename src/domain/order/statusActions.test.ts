import {promptRules, statusActions, storeRules} from './statusActions';

test.each<[current: number | string, upcoming: number | null, prompt: string, store: string]>([
  [1, 2, 'REJECT 8, ACCEPT 7', 'REJECT 3, ACCEPT 2'],
  ['1', null, 'REJECT 8, ACCEPT 7', 'REJECT 3, ACCEPT 2'],
  [2, 4, 'Next 4', 'REJECT 3, Next 4'],
  [5, null, '', ''],
  [3, 4, 'Next 4', ''],
  ['6', 7, 'Next 7', ''],
])('status %p before %p', (current, upcoming, ...expected) => {
  const status = {
    current_status: {id: current, title: ''},
    upcoming_status: upcoming ? {id: upcoming, title: 'Next'} : null,
  };
  const buttons = [promptRules, storeRules].map(rules =>
    statusActions(status, rules)
      .map(({label, id}) => `${label} ${id}`)
      .join(', '),
  );
  expect(buttons).toEqual(expected);
});
