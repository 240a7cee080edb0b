import {act, fireEvent, screen} from '@testing-library/react-native';
import {noFilter} from '@/domain/catalogue/filter';
import {Strings} from '@/languages/strings';
import {goBack, openRoute} from '@/routing/navigate';
import {openScreen} from '../../../../tools/jest/openScreen';
import {Filter} from './Filter';

beforeEach(async () => {
  jest.useFakeTimers();
  const data = {allFilters: [], selection: noFilter, list: ''};
  await openScreen({filter: () => Filter, outerScreen: () => () => null}, 'filter', {data});
});
afterEach(() => jest.useRealTimers());

test('steps lead off the least price, where most things are, and back', () => {
  const step = (actionName: string) =>
    fireEvent(screen.getAllByRole('adjustable')[0]!, 'accessibilityAction', {nativeEvent: {actionName}});
  step('increment');
  expect(screen.getByText('1')).toBeOnTheScreen();
  step('decrement');
  step('decrement');
  expect(screen.getByText('0')).toBeOnTheScreen();
});

test('whoever was called away while the choice was applied finds a filter that can be used', async () => {
  fireEvent.press(screen.getByRole('button', {name: Strings.APPLY}));
  expect(screen.getByText(Strings.LOADING)).toBeOnTheScreen();
  act(() => openRoute('outerScreen'));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  act(() => goBack());
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.queryByText(Strings.LOADING)).not.toBeOnTheScreen();
});
