/*
 * Drives the stops form through its visible labels and fields against a sandboxed back end. `type`
 * and `choose` fill a row, and `bookedAddresses` submits the form and reads the stops from the
 * params of the next route. Held replies let a test decide whether an answer arrives before or
 * after a user's action.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import type {CabBookingParams} from '@/domain/booking/routeParams';
import {Strings} from '@/languages/strings';
import {permissions} from '@/platform/permissions';
import {navigationRef} from '@/routing/navigate';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {MultipleDropOffSelection} from './MultipleDropOffSelection';

const DETAILS = '/maps/api/place/details';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  jest.spyOn(permissions, 'checkLocation').mockResolvedValue('granted');
  await openScreen(
    {multiselectcategory: () => MultipleDropOffSelection, ChooseCarTypeAndTime: () => () => null},
    'multiselectcategory',
    {data: {id: 210}},
  );
  // The saved addresses arrive by request. Waiting for their heading ensures that they are on
  // screen before a test starts to type.
  await screen.findByText(Strings.SAVED_ADDRESS);
});
afterEach(() => {
  jest.restoreAllMocks();
  expect(sandbox.invalidRequests).toEqual([]);
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));

function type(row: number, text: string) {
  const input = screen.getAllByPlaceholderText(/address$/)[row]!;
  fireEvent(input, 'focus');
  fireEvent.changeText(input, text);
}

async function choose(row: number, text: string, suggestion: RegExp) {
  type(row, text);
  fireEvent.press(await screen.findByText(suggestion));
}

async function bookedAddresses() {
  press(Strings.DONE);
  await waitFor(() => expect(currentRouteName()).toBe('ChooseCarTypeAndTime'));
  return (navigationRef.getCurrentRoute()?.params as CabBookingParams).tasks.map(({address}) => address);
}

test('a removed stop takes its suggestions and its pending place with it, and vendors are loaded once', async () => {
  await choose(0, 'oper', /^Opera House/);
  await choose(1, 'boat', /^Boat Pier/);
  // Both lookups have to be under way before the hold begins, so that only the third stop's lookup
  // is left hanging.
  await waitFor(() => expect(sandbox.calls.filter(call => call.includes(DETAILS))).toHaveLength(2));
  const details = sandbox.hold(DETAILS);
  press(Strings.ADD_A_STOP);
  await choose(2, 'town', /^Town Hall/);
  await act(() => details.received);
  press(Strings.REMOVE);

  // The new third row must start without anything from the removed one. Its own suggestions then
  // have to vanish with it as well.
  press(Strings.ADD_A_STOP);
  type(2, 'town');
  await screen.findByText(/^Town Hall/);
  press(Strings.REMOVE);
  expect(screen.queryByText(/^Town Hall/)).not.toBeOnTheScreen();
  expect(await bookedAddresses()).toEqual([
    expect.stringMatching(/^Theaterstrasse/),
    expect.stringMatching(/^Seestrasse/),
  ]);
  expect(sandbox.calls.filter(call => call === 'GET /category/210')).toHaveLength(1);
  // Released only after the checks, because the booking has to go through while the removed stop's
  // place is still pending.
  details.release();
});

test('late suggestions do not replace the saved addresses after one was chosen', async () => {
  const predictions = sandbox.hold('/maps/api/place/autocomplete', {when: 'after'});
  type(0, 'oper');
  await act(() => predictions.received);
  fireEvent.press(screen.getByText(/^Lindenstrasse 187/));
  await act(async () => predictions.release());
  // Gives the released reply one more turn of the event loop, so that the next check does not pass
  // merely by running too early.
  await act(() => new Promise(resolve => setImmediate(resolve)));
  expect(screen.queryByText(/^Opera House/)).not.toBeOnTheScreen();
});
