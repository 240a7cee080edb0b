import {render, screen} from '@testing-library/react-native';
import {Linking} from 'react-native';
import type {WebViewProps} from 'react-native-webview';
import {WebPage} from './index';

jest.mock('react-native-webview', () => ({WebView: 'WebView'}));
jest.mock('../keyboard', () => ({KeyboardAvoider: 'KeyboardAvoider'}));

const PAID = 'https://pay.example/payment/checkoutSuccess/t1';

test.each([
  {url: PAID, isTopFrame: true, loads: true, reported: [PAID], opened: []},
  {url: PAID, isTopFrame: false, loads: true, reported: [], opened: []},
  {url: 'about:srcdoc', isTopFrame: false, loads: true, reported: [], opened: []},
  {
    url: 'mybank://confirm?id=1',
    isTopFrame: true,
    loads: false,
    reported: [],
    opened: ['mybank://confirm?id=1'],
  },
])('$url in the top frame: $isTopFrame', ({url, isTopFrame, loads, reported, opened}) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  openURL.mockClear();
  const onNavigate = jest.fn();
  render(<WebPage url="https://pay.example" onNavigate={onNavigate} />);

  const {onShouldStartLoadWithRequest} = screen.UNSAFE_getByType('WebView' as never).props as WebViewProps;
  expect(onShouldStartLoadWithRequest?.({url, isTopFrame} as never)).toBe(loads);
  expect(onNavigate.mock.calls.flat()).toEqual(reported);
  expect(openURL.mock.calls.flat()).toEqual(opened);
});
