/*
 * Tests the profile screens against a sandbox backend, from typing and pressing to the visible
 * message, the store and the sandbox's database. Each test starts signed in, opens one design
 * under the same route name and acts on it as a user would. Tests of shared behaviour run for each
 * design; the last one checks where the designs differ.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {imagePicker} from '@/platform/imagePicker';
import {selectSignedIn, selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {waitForCalls} from '@test/waitForCalls';
import {accountScreens} from './screens';

let sandbox: TestSandbox;
// The sandbox comes first, so that starting the app and signing in already run against it.
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
});

/**
 * The literal types let these names index accountScreens.
 */
const designs = ['MyProfile', 'MyProfile2', 'MyProfile3'] as const;
const open = (design: (typeof designs)[number]) =>
  openScreen({myProfile: accountScreens[design]}, 'myProfile', undefined);

test.each(designs)(
  '%s: a response that arrives after logout does not sign the user in again',
  async design => {
    await open(design);
    // The spy still runs the real action. It is set before the press so that it records the call.
    const saveProfile = jest.spyOn(Actions, 'profileBasicInfo');
    // Holds the answer back after the request has been processed, which leaves time to log out in
    // between.
    const hold = sandbox.hold('/update/profile', {when: 'after'});
    fireEvent.changeText(screen.getByDisplayValue('Mia Baumann'), 'Mia Frei');
    fireEvent.press(screen.getByRole('button', {name: Strings.SAVE_CHANGES}));
    await act(() => hold.received);
    // Proves that the save took effect before the logout; otherwise the test could pass without a
    // late success to handle.
    expect(sandbox.db.accounts.users.map(user => user.name)).toContain('Mia Frei');
    act(() => Actions.userLogout());
    hold.release();
    // Without this wait the check below could run before the late response is handled, and would
    // pass too early.
    await waitForCalls(saveProfile);
    expect(selectSignedIn(AppStore.getState())).toBe(false);
  },
);

test('pressing return twice changes the password once', async () => {
  await open('MyProfile');
  fireEvent.press(screen.getByRole('tab', {name: Strings.CHANGE_PASS}));
  fireEvent.changeText(screen.getByPlaceholderText(Strings.ENTER_CURRENT_PASS), 'secret1');
  fireEvent.changeText(screen.getByPlaceholderText(Strings.ENTER_NEW_PASS), 'secret2');
  const confirmation = screen.getByPlaceholderText(Strings.ENTER_CONFIRM_PASS);
  fireEvent.changeText(confirmation, 'secret2');
  // Nothing is awaited between the two events, so the second arrives while the first request is
  // still under way.
  fireEvent(confirmation, 'submitEditing');
  fireEvent(confirmation, 'submitEditing');
  await screen.findByText('Your password is changed.');
  expect(sandbox.calls.filter(call => call === 'POST /changePassword')).toHaveLength(1);
});

test('shows the saved name even if the response lacks it', async () => {
  await open('MyProfile');
  // Applies to one request: the save succeeds but brings no user record back.
  sandbox.network.rules.push({path: '/update/profile', kind: 'noData', times: 1});
  fireEvent.changeText(screen.getByDisplayValue('Mia Baumann'), 'Mia Frei');
  fireEvent.press(screen.getByRole('button', {name: Strings.SAVE_CHANGES}));
  // Text queries do not match input values, so this finds the name in the header and not the text
  // just typed.
  await screen.findByText('Mia Frei');
  expect(selectUser(AppStore.getState())?.email).toBe('mia@example.com');
});

test.each(designs)('%s: shows an error when the picked image cannot be read', async design => {
  await open(design);
  // Rejects as the picker would for an unreadable file; the error's own text differs from the
  // message expected on screen.
  jest.spyOn(imagePicker, 'openPicker').mockRejectedValue(new Error('Cannot read this picture'));
  fireEvent.press(screen.getByRole('button', {name: Strings.CHANGE_IMAGE}));
  fireEvent.press(await screen.findByText(Strings.GALLERY));
  await screen.findByText(Strings.UNEXPECTED_ERROR);
});

test.each([
  ['MyProfile', 'Please enter your e-mail'],
  ['MyProfile2', 'Your profile is saved.'],
  ['MyProfile3', 'Your profile is saved.'],
] as const)('%s: saving without ever having had an e-mail address shows "%s"', async (design, message) => {
  // Runs before the screen opens, so that the form starts from a user without an address.
  Actions.updateProfile({...selectUser(AppStore.getState())!, email: null});
  await open(design);
  fireEvent.press(screen.getByRole('button', {name: Strings.SAVE_CHANGES}));
  await screen.findAllByText(message);
  // A missing address must not be stored as an empty string, whether or not the save goes through.
  expect(sandbox.db.accounts.users.map(user => user.email)).not.toContain('');
});
