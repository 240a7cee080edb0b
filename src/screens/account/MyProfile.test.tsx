import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {openScreen} from '../../../tools/jest/openScreen';
import {startSandbox} from '../../../tools/jest/sandbox';
import {accountScreens} from './screens';

test('an answer that comes after the customer has left signs nobody in again', async () => {
  const sandbox = startSandbox();
  await Actions.initApp();
  const device = {device_type: 'ios', device_token: 'phone', fcm_token: 'phone'} as const;
  await Actions.login({email: 'mia@example.com', password: 'secret1', ...device});
  await openScreen({myProfile: accountScreens.MyProfile}, 'myProfile', undefined);

  fireEvent.changeText(screen.getByPlaceholderText(Strings.YOUR_NAME), 'Mia Frei');
  fireEvent.press(screen.getByRole('button', {name: Strings.SAVE_CHANGES}));
  act(() => Actions.userLogout());
  await waitFor(() => expect(sandbox.world.accounts.users.map(user => user.name)).toContain('Mia Frei'));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(selectSignedIn(AppStore.getState())).toBe(false);
});
