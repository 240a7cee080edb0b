import {Strings} from '@/languages/strings';
import {device} from '@/platform/device';
import {links} from '@/platform/links';
import * as messages from '@/utils/feedback/messages';
import {dialCall, openBrowser, openGps} from './deviceLinks';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', ['tel:+41791234567', 'geo:0,0?q=10.5,20.5(Custom%20Label)']],
  ['ios', ['telprompt:+41791234567', 'maps:0,0?q=Custom%20Label@10.5,20.5']],
] as const)('the dialer and the maps app on %s', (platform, urls) => {
  jest.replaceProperty(device, 'platform', platform);
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  dialCall('+41791234567');
  openGps(10.5, '20.5');
  expect(open.mock.calls.flat()).toEqual(urls);
});

test('only a page that no app can open shows an error', async () => {
  const showError = jest.spyOn(messages, 'showError');
  jest.spyOn(links, 'open').mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  await openBrowser('https://example.com');
  await openBrowser('unknown://page');
  expect(showError.mock.calls).toEqual([[Strings.COULD_NOT_LOAD_PAGE]]);
});
