/*
 * Plays through one race in the pick-up field: the details of a chosen suggestion arrive after the
 * user has typed something else, and the typed text has to win.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {openScreen} from '@test/openScreen';
import {startSandbox} from '@test/sandbox';
import {PickupLocation} from './PickupLocation';

test('a place that is still loading does not replace what is typed afterwards', async () => {
  const sandbox = startSandbox();
  await Actions.initApp();
  await openScreen({pickupLocation: () => PickupLocation}, 'pickupLocation', undefined);
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText(Strings.PICKUPADDRESS), text);
  const details = sandbox.hold('/maps/api/place/details', {when: 'after'});

  type('oper');
  fireEvent.press(await screen.findByText(/^Opera House/));
  await details.received;
  // This change invalidates the pending lookup, so its release must leave the text alone.
  type('Mill Lane');
  await act(async () => details.release());
  // Lets the released reply run through its callbacks before the check.
  await act(() => new Promise(resolve => setImmediate(resolve)));
  expect(screen.getByDisplayValue('Mill Lane')).toBeOnTheScreen();
});
