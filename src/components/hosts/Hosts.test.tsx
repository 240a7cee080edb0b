/*
 * Tests the overlay hosts together, through the functions that the app calls to show alerts,
 * action sheets and messages. `renderHosts` mounts them around a small screen that has its own
 * bottom sheet. Back presses go to a fake listener list and time is faked, so the tests decide
 * when animations run and which presses fall between two renders.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {back} from '@/platform/back';
import {AppStore} from '@/store/store';
import {showConfirm, showActionSheet} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';
import {BottomSheetModal} from '../overlays/BottomSheetModal';
import {Hosts} from './Hosts';

/**
 * Fixed metrics let the provider render its children at once, without waiting for a native
 * measurement.
 */
const safeAreaMetrics = {
  frame: {x: 0, y: 0, width: 375, height: 812},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

/**
 * Supplies a sheet that the screen itself owns, to test how it stacks with an alert from the
 * hosts.
 */
function Screen() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(true)}>Open</Text>
      <BottomSheetModal
        label="Sheet"
        isModalVisible={open}
        onBackdropPress={() => setOpen(false)}
        mainContainView={() => <Text>Sheet</Text>}
      />
    </>
  );
}

const renderHosts = () =>
  render(
    <SafeAreaProvider initialMetrics={safeAreaMetrics}>
      <Provider store={AppStore}>
        <Hosts>
          <Screen />
        </Hosts>
      </Provider>
    </SafeAreaProvider>,
  );

/** Fakes the hardware back button, which calls the most recently added listener first. */
const listeners: (() => boolean)[] = [];
/**
 * All presses happen inside one `act`, so React doesn't render between them. This is what
 * `pressBack(2)` relies on.
 */
const pressBack = (times = 1) =>
  act(() => {
    // Copies the list, because a listener may remove itself while it runs. `some` stops at the
    // first listener that returns true, so older ones don't see the press.
    for (let i = 0; i < times; i++) [...listeners].reverse().some(listener => listener());
  });

const finishAnimations = () => act(() => jest.advanceTimersByTimeAsync(1000));

// Each test gets fake timers and a fake `back.listen`, whose returned function removes the
// listener again.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(back, 'listen').mockImplementation(listener => {
    listeners.push(listener);
    return () => void listeners.splice(listeners.indexOf(listener), 1);
  });
});
// Pending animations must finish while the timers are still fake; real timers wouldn't run them.
afterEach(async () => {
  await finishAnimations();
  jest.useRealTimers();
});

// The alert opens after the sheet, so the first press must resolve it with false and leave the
// sheet open. The second press then reaches the sheet.
test('the back button cancels an alert above a sheet first, then closes the sheet', async () => {
  renderHosts();
  fireEvent.press(screen.getByText('Open'));
  let result: Promise<boolean> | undefined;
  act(() => void (result = showConfirm('Clear the cart?', '', {no: 'No', yes: 'Yes'})));
  await finishAnimations();
  expect(screen.getByText('Sheet')).toBeOnTheScreen();

  pressBack();
  await expect(result).resolves.toBe(false);
  await finishAnimations();
  expect(screen.queryByText('Yes')).toBeNull();
  expect(screen.getByText('Sheet')).toBeOnTheScreen();

  pressBack();
  await finishAnimations();
  expect(screen.queryByText('Sheet')).toBeNull();
});

/**
 * Sends both alerts within one `act`, so the second arrives before the first has been rendered.
 */
function showTwoAlerts() {
  const results: Promise<boolean>[] = [];
  act(
    () =>
      void results.push(...['First', 'Second'].map(title => showConfirm(title, '', {no: 'No', yes: 'Yes'}))),
  );
  return results;
}

// `findByText` fails if several elements match, so finding a single Yes also proves that the
// second alert isn't shown yet.
test('queues alerts and shows them one at a time', async () => {
  renderHosts();
  const results = showTwoAlerts();
  fireEvent.press(await screen.findByText('Yes'));
  expect(await screen.findByText('Second')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('No'));
  await expect(Promise.all(results)).resolves.toEqual([true, false]);
});

// Both presses reach a handler that still knows the first alert. Were the host to drop the head of
// the queue each time, the second press would remove the second alert too.
test('two back presses before the next render cancel only the visible alert', async () => {
  renderHosts();
  const results = showTwoAlerts();
  pressBack(2);
  await expect(results[0]).resolves.toBe(false);
  await finishAnimations();
  expect(screen.getByText('Second')).toBeOnTheScreen();
});

// Cancel has index 1 here, so the result differs from the -1 that a sheet without a cancel option
// gives.
test('closing an action sheet resolves with its cancel index', async () => {
  renderHosts();
  let pickedIndex: Promise<number> | undefined;
  act(() => void (pickedIndex = showActionSheet({options: ['Camera', 'Cancel'], cancelIndex: 1})));
  await screen.findByText('Camera');
  pressBack();
  await expect(pickedIndex).resolves.toBe(1);
});

test('a new flash message replaces the current one and hides after a timeout', async () => {
  renderHosts();
  act(() => showError('Too short'));
  act(() => showError('Too long'));
  expect(screen.queryByText('Too short')).toBeNull();
  expect(screen.getByText('Too long')).toBeOnTheScreen();
  // Ten seconds are well beyond the 3220 ms that this text needs, both slides included.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.queryByText('Too long')).toBeNull();
});

// The shield must be there right after the press, before any timer runs, and be gone once the
// animations are done.
test('briefly blocks touches after an overlay opens, so a double tap cannot hit it', async () => {
  renderHosts();
  const isShielded = () => screen.queryByTestId('touchShield') !== null;
  expect(isShielded()).toBe(false);
  fireEvent.press(screen.getByText('Open'));
  expect(isShielded()).toBe(true);
  await finishAnimations();
  expect(isShielded()).toBe(false);
});
