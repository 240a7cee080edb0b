import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {Provider} from 'react-redux';
import {AppStore} from '@/store/store';
import {DateTimePicker} from './DateTimePicker';

function Choice() {
  const [date, setDate] = useState(new Date(2026, 2, 5, 18, 0));
  return (
    <Provider store={AppStore}>
      <Text>{`${date.getHours()}:${date.getMinutes()}`}</Text>
      <DateTimePicker date={date} onDateChange={setDate} mode="time" />
    </Provider>
  );
}

test('two wheels that turn at the same time keep both values', () => {
  jest.useFakeTimers();
  render(<Choice />);
  const [hour, minute] = screen.getAllByRole('adjustable');
  const turn = (wheel: typeof hour, rows: number) =>
    fireEvent.scroll(wheel!.children[0] as never, {nativeEvent: {contentOffset: {y: rows * 40}}});
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  turn(minute, 6);
  pass(100);
  turn(hour, 7);
  pass(100); // the minutes have come to rest
  pass(100); // and now the hours
  expect(screen.getByText('19:30')).toBeOnTheScreen();
  jest.useRealTimers();
});
