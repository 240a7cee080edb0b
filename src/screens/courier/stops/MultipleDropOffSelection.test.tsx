import {act, fireEvent, screen} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {permissions} from '@/platform/permissions';
import {openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {MultipleDropOffSelection} from './MultipleDropOffSelection';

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
  await screen.findByText(Strings.SAVED_ADDRESS);
});
afterEach(() => {
  jest.restoreAllMocks();
  expect(sandbox.invalidRequests).toEqual([]);
});

function type(row: number, text: string) {
  const input = screen.getAllByPlaceholderText(/address$/)[row]!;
  fireEvent(input, 'focus');
  fireEvent.changeText(input, text);
}

test('late suggestions do not replace the saved addresses after one was chosen', async () => {
  const predictions = sandbox.hold('/maps/api/place/autocomplete', {when: 'after'});
  type(0, 'oper');
  await act(() => predictions.received);
  fireEvent.press(screen.getByText(/^Lindenstrasse 187/));
  await act(async () => predictions.release());
  await act(() => new Promise(resolve => setImmediate(resolve)));
  expect(screen.queryByText(/^Opera House/)).not.toBeOnTheScreen();
});
