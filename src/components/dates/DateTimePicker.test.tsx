/*
 * Drives the picker's wheels with simulated scroll events and checks the date that reaches the
 * parent, which prints it as unpadded hours and minutes. Fake timers control when a wheel counts
 * as settled.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {Provider} from 'react-redux';
import {AppStore} from '@/store/store';
import {DateTimePicker} from './DateTimePicker';

const earliest = new Date(2026, 2, 5, 17, 30);

function ControlledPicker() {
  const [date, setDate] = useState(new Date(2026, 2, 5, 18, 0));
  return (
    <Provider store={AppStore}>
      <Text>{`${date.getHours()}:${date.getMinutes()}`}</Text>
      <DateTimePicker date={date} onDateChange={setDate} mode="time" minimumDate={earliest} />
    </Provider>
  );
}

/**
 * Wheel 0 is the hour and wheel 1 the minute. Rows are 40 high, so 6 rows is an offset of 240, or
 * minute 30 in steps of 5.
 */
const scrollWheel = (wheel: number, rows: number) =>
  fireEvent.scroll(screen.getAllByRole('adjustable')[wheel]!.children[0] as never, {
    nativeEvent: {contentOffset: {y: rows * 40}},
  });
const advanceTime = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  // Must come before any scroll, because each scroll starts the wheel's settle timeout.
  jest.useFakeTimers();
  render(<ControlledPicker />);
});
afterEach(() => jest.useRealTimers());

test('applies both values when two wheels scroll at the same time', () => {
  scrollWheel(1, 6);
  advanceTime(100);
  scrollWheel(0, 7);
  advanceTime(100); // the minute wheel has settled
  advanceTime(100); // the hour wheel has settled
  expect(screen.getByText('19:30')).toBeOnTheScreen();
});

test('always selects what a scrolling wheel shows, but never a time before the minimum', () => {
  scrollWheel(0, 5);
  expect(screen.getByText('17:30')).toBeOnTheScreen();
  scrollWheel(0, 8); // the minutes were only raised for 17 o'clock
  expect(screen.getByText('20:0')).toBeOnTheScreen();
});

test('applies both values when two wheels move before the next render', () => {
  // The outer `act` holds back rendering, so the second scroll must build on the first without new
  // props.
  act(() => {
    scrollWheel(1, 6);
    scrollWheel(0, 7);
  });
  expect(screen.getByText('19:30')).toBeOnTheScreen();
});
