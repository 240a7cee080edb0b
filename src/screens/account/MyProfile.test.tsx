import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {pictures} from '@/platform/pictures';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {openScreen} from '../../../tools/jest/openScreen';
import {startSandbox, type TestSandbox} from '../../../tools/jest/sandbox';
import {accountScreens} from './screens';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  const device = {device_type: 'ios', device_token: 'phone', fcm_token: 'phone'} as const;
  await Actions.login({email: 'mia@example.com', password: 'secret1', ...device});
  await openScreen({myProfile: accountScreens.MyProfile}, 'myProfile', undefined);
});

test('an answer that comes after the customer has left signs nobody in again', async () => {
  fireEvent.changeText(screen.getByPlaceholderText(Strings.YOUR_NAME), 'Mia Frei');
  fireEvent.press(screen.getByRole('button', {name: Strings.SAVE_CHANGES}));
  act(() => Actions.userLogout());
  await waitFor(() => expect(sandbox.world.accounts.users.map(user => user.name)).toContain('Mia Frei'));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(selectSignedIn(AppStore.getState())).toBe(false);
});

test('a picture that the phone cannot read is not passed over in silence', async () => {
  jest.spyOn(pictures, 'gallery').mockRejectedValue(new Error('Cannot read this picture'));
  fireEvent.press(screen.getByRole('button', {name: Strings.CHANGE_IMAGE}));
  fireEvent.press(await screen.findByText(Strings.GALLERY));
  await screen.findByText('Cannot read this picture');
});
