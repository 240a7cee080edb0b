import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {Provider} from 'react-redux';
import {AppStore} from '@/store/store';
import {DateTimePicker} from './DateTimePicker';

function ControlledPicker() {
  const [date, setDate] = useState(new Date(2026, 2, 5, 18, 0));
  return (
    <Provider store={AppStore}>
      <Text>{`${date.getHours()}:${date.getMinutes()}`}</Text>
      <DateTimePicker date={date} onDateChange={setDate} mode="time" />
    </Provider>
  );
}

test('applies both values when two wheels scroll at the same time', () => {
  jest.useFakeTimers();
  render(<ControlledPicker />);
  const [hour, minute] = screen.getAllByRole('adjustable');
  const scrollWheel = (wheel: typeof hour, rows: number) =>
    fireEvent.scroll(wheel!.children[0] as never, {nativeEvent: {contentOffset: {y: rows * 40}}});
  const advanceTime = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  scrollWheel(minute, 6);
  advanceTime(100);
  scrollWheel(hour, 7);
  advanceTime(100); // the minute wheel has settled
  advanceTime(100); // the hour wheel has settled
  expect(screen.getByText('19:30')).toBeOnTheScreen();
  jest.useRealTimers();
});
