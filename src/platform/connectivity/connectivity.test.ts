/*
 * Feeds the subscription three network states in a row and checks that the unknown one is reported
 * as undefined, although it arrives with `isConnected: false`.
 */
import {connectivity} from '.';

const mockStates = [
  {type: 'unknown', isConnected: false},
  {type: 'wifi', isConnected: true},
  {type: 'none', isConnected: false},
];
jest.mock('@react-native-community/netinfo', () => ({
  addEventListener: (listener: (state: object) => void) => mockStates.forEach(listener),
}));

test('does not report the phone as offline before its network is known', () => {
  const reports: unknown[] = [];
  connectivity.subscribe(connected => reports.push(connected));
  expect(reports).toEqual([undefined, true, false]);
});
