import {render, screen, waitFor} from '@testing-library/react-native';
import {Linking, Platform} from 'react-native';
import type {WebViewProps} from 'react-native-webview';
import {WebPage} from './index';

jest.mock('react-native-webview', () => ({WebView: 'WebView'}));
jest.mock('../keyboard', () => ({KeyboardAvoider: 'KeyboardAvoider'}));

const PAID = 'https://pay.example/payment/checkoutSuccess/t1';

const webView = () => screen.UNSAFE_getByType('WebView' as never).props as WebViewProps;
const BANK = 'mybank://confirm?id=1';

test.each([
  {os: 'ios', url: PAID, isTopFrame: true, loads: true, reported: [PAID], opened: []},
  {os: 'ios', url: PAID, isTopFrame: false, loads: true, reported: [], opened: []},
  {os: 'ios', url: 'about:srcdoc', isTopFrame: false, loads: true, reported: [], opened: []},
  {os: 'ios', url: BANK, isTopFrame: true, loads: false, reported: [], opened: [BANK]},
  // A release build for Android leaves `isTopFrame` out.
  {os: 'android', url: PAID, isTopFrame: undefined, loads: true, reported: [PAID], opened: []},
  {
    os: 'android',
    url: 'intent://confirm?id=1#Intent;scheme=mybank;package=com.mybank;end',
    isTopFrame: undefined,
    loads: false,
    reported: [],
    opened: [BANK],
  },
] as const)('$os, $url in the top frame: $isTopFrame', ({os, url, isTopFrame, loads, reported, opened}) => {
  jest.replaceProperty(Platform, 'OS', os);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  openURL.mockClear();
  const onNavigate = jest.fn();
  render(<WebPage url="https://pay.example" onNavigate={onNavigate} />);

  expect(webView().onShouldStartLoadWithRequest?.({url, isTopFrame} as never)).toBe(loads);
  expect(onNavigate.mock.calls.flat()).toEqual(reported);
  expect(openURL.mock.calls.flat()).toEqual(opened);
});

test('loads the page that a link names for phones without its app', async () => {
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no activity'));
  render(<WebPage url="https://pay.example" />);
  const link = `intent://confirm#Intent;scheme=nobank;S.browser_fallback_url=${encodeURIComponent(PAID)};end`;
  webView().onShouldStartLoadWithRequest?.({url: link} as never);
  await waitFor(() => expect(webView().source).toMatchObject({uri: PAID}));
});

test('reports whether a page had loaded before it failed', () => {
  const onError = jest.fn();
  render(<WebPage url="https://pay.example" onError={onError} />);
  webView().onError?.({} as never);
  webView().onLoad?.({} as never);
  webView().onContentProcessDidTerminate?.({} as never);
  expect(onError.mock.calls).toEqual([[false], [true]]);
});
