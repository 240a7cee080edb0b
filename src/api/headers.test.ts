import {Actions} from '@/actions/actions';
import {startSandbox} from '@test/sandbox';
import type {HeaderOptions} from './headers';

test.each<{name: string; options?: HeaderOptions; sent: string[]}>([
  {name: 'no options', sent: ['code', 'currency', 'language', 'systemuser', 'timezone']},
  {name: 'fewer groups', options: {groups: ['code']}, sent: ['code']},
  {
    name: 'other groups',
    options: {groups: ['language', 'deviceToken']},
    sent: ['code', 'device_token', 'language'],
  },
  {
    name: 'one value added and one omitted',
    options: {groups: ['base'], values: {latitude: 0, currency: null}},
    sent: ['code', 'language', 'latitude'],
  },
])('a caller that passes $name sends $sent', async ({options, sent}) => {
  startSandbox();
  await Actions.initApp();
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{}'));
  await Actions.getCartDetail({}, options);
  const names = Object.keys(fetch.mock.calls[0]?.[1]?.headers ?? {});
  expect(names.sort()).toEqual(['accept', ...sent]);
});
