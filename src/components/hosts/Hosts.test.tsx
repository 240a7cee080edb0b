import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {back} from '@/platform/back';
import {AppStore} from '@/store/store';
import {showConfirm, pickAction} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';
import {BottomSheetModal} from '../overlays/BottomSheetModal';
import {Hosts} from './Hosts';

const phone = {frame: {x: 0, y: 0, width: 375, height: 812}, insets: {top: 0, left: 0, right: 0, bottom: 0}};

function Screen() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(true)}>Open</Text>
      <BottomSheetModal
        isModalVisible={open}
        onBackdropPress={() => setOpen(false)}
        mainContainView={() => <Text>Sheet</Text>}
      />
    </>
  );
}

const show = () =>
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <Provider store={AppStore}>
        <Hosts>
          <Screen />
        </Hosts>
      </Provider>
    </SafeAreaProvider>,
  );

/** The phone's back button: the newest listener is asked first. */
const listeners: (() => boolean)[] = [];
const pressBack = () => act(() => void [...listeners].reverse().some(listener => listener()));

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(back, 'listen').mockImplementation(listener => {
    listeners.push(listener);
    return () => void listeners.splice(listeners.indexOf(listener), 1);
  });
});
afterEach(async () => {
  await settle();
  jest.useRealTimers();
});

test('Back says no to a question that lies over a sheet, and closes the sheet next', async () => {
  show();
  fireEvent.press(screen.getByText('Open'));
  let answer: Promise<boolean> | undefined;
  act(() => void (answer = showConfirm('Clear the cart?', '', {no: 'No', yes: 'Yes'})));
  await settle();
  expect(screen.getByText('Sheet')).toBeOnTheScreen();

  pressBack();
  await expect(answer).resolves.toBe(false);
  await settle();
  expect(screen.queryByText('Yes')).toBeNull();
  expect(screen.getByText('Sheet')).toBeOnTheScreen();

  pressBack();
  await settle();
  expect(screen.queryByText('Sheet')).toBeNull();
});

test('questions wait for each other', async () => {
  show();
  const answers: Promise<boolean>[] = [];
  act(
    () =>
      void answers.push(...['First', 'Second'].map(title => showConfirm(title, '', {no: 'No', yes: 'Yes'}))),
  );
  fireEvent.press(await screen.findByText('Yes'));
  expect(await screen.findByText('Second')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('No'));
  await expect(Promise.all(answers)).resolves.toEqual([true, false]);
});

test('closing a list of choices counts as its cancel', async () => {
  show();
  let choice: Promise<number> | undefined;
  act(() => void (choice = pickAction({options: ['Camera', 'Cancel'], cancelIndex: 1})));
  await screen.findByText('Camera');
  pressBack();
  await expect(choice).resolves.toBe(1);
});

test('the newest message takes the place of the one before and goes by itself', async () => {
  show();
  act(() => showError('Too short'));
  act(() => showError('Too long'));
  expect(screen.queryByText('Too short')).toBeNull();
  expect(screen.getByText('Too long')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.queryByText('Too long')).toBeNull();
});

test('a second quick tap reaches nothing that the first one has brought', async () => {
  show();
  const isShielded = () => screen.queryByTestId('touchShield') !== null;
  expect(isShielded()).toBe(false);
  fireEvent.press(screen.getByText('Open'));
  expect(isShielded()).toBe(true);
  await settle();
  expect(isShielded()).toBe(false);
});
