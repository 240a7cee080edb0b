import {act, fireEvent, screen} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {imagePicker} from '@/platform/imagePicker';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {waitForCalls} from '@test/waitForCalls';
import {accountScreens} from './screens';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  await openScreen({myProfile: accountScreens.MyProfile}, 'myProfile', undefined);
});

test('a response that arrives after logout does not sign the user in again', async () => {
  const saveProfile = jest.spyOn(Actions, 'profileBasicInfo');
  const hold = sandbox.hold('/update/profile', {when: 'after'});
  fireEvent.changeText(screen.getByPlaceholderText(Strings.YOUR_NAME), 'Mia Frei');
  fireEvent.press(screen.getByRole('button', {name: Strings.SAVE_CHANGES}));
  await act(() => hold.received);
  expect(sandbox.db.accounts.users.map(user => user.name)).toContain('Mia Frei');
  act(() => Actions.userLogout());
  hold.release();
  await waitForCalls(saveProfile);
  expect(selectSignedIn(AppStore.getState())).toBe(false);
});

test('shows an error when the picked image cannot be read', async () => {
  jest.spyOn(imagePicker, 'openPicker').mockRejectedValue(new Error('Cannot read this picture'));
  fireEvent.press(screen.getByRole('button', {name: Strings.CHANGE_IMAGE}));
  fireEvent.press(await screen.findByText(Strings.GALLERY));
  await screen.findByText('Cannot read this picture');
});
